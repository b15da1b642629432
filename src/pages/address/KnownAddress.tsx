/*
 * Loads one address by the route's id and opens it in `AddressEditor` for changing or deleting.
 * The editor is drawn inside `Loaded`, so it starts from a loaded record and not from an empty
 * draft.
 */
import { Loaded } from '@/components/Loaded';
import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { addressService } from '@/services/address';
import { AddressEditor } from './AddressEditor';
import { changeAddress, removeAddress } from './writes';

export const screenProps = { options: standardOptions() };

export default function KnownAddress() {
  useMembersOnly();
  const { id, isOverseas, updateListRow } = useRouteParams<'address/edit'>();
  // The signal is passed on so that the request can be aborted. `subject` names the address the
  // load is about, the same id that saving and deleting use below.
  const load = useLoad(signal => addressService.info({ id }, { signal }), { subject: id });
  return (
    <ScreenFrame title="编辑地址">
      <Loaded load={load}>
        {address => (
          <AddressEditor
            initial={address}
            isOverseas={isOverseas}
            save={form => changeAddress(id, form)}
            remove={() => removeAddress(id)}
            onDone={() => updateListRow?.(id)}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}
