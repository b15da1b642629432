import { Loaded } from '@/components/Loaded';
import { useRouteParams } from '@/components/navigation';
import { useLoad } from '@/components/useLoad';
import { addressService } from '@/services/address';
import { AddressEditor } from './AddressEditor';
import { type AddressFamily, AddressFrame } from './AddressFrame';

export function KnownAddress({ family }: { family: AddressFamily }) {
  const { id, isOverseas, updateListRow } = useRouteParams<'address/edit'>();
  const load = useLoad(signal => addressService.info({ id }, { signal }), { subject: id });
  return (
    <AddressFrame family={family} title="编辑地址">
      <Loaded load={load}>
        {address => (
          <AddressEditor
            initial={address}
            isOverseas={isOverseas}
            save={form => addressService.edit({ id, ...form })}
            remove={() => addressService.del({ id })}
            onDone={() => updateListRow?.(id)}
          />
        )}
      </Loaded>
    </AddressFrame>
  );
}
