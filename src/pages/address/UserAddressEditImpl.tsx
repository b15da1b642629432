/*
 * Loads an address and lets the member change or delete it. The first loaded record is kept in
 * state apart from the load, and the editor depends on that copy alone. `Loaded` stands in until
 * then and draws nothing of its own once loading succeeds.
 */
import { useState } from 'react';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { addressService } from '@/services/address';
import { AddressEditor } from './AddressEditor';
import { changeAddress, removeAddress } from './writes';

export const screenProps = { options: standardOptions() };

export default function UserAddressEditImpl() {
  useMembersOnly();
  const { id, isOverseas, updateListRow } = useParams<'address/edit'>();
  const load = useLoad(signal => addressService.info({ id }, { signal }), { subject: id });
  // Who has to sign in again meanwhile finds what they were writing.
  const [initial, begin] = useState(load.value);
  // Setting state while rendering makes React render again at once, and `!initial` keeps that from
  // repeating. It also means that a later load doesn't replace the record, so the editor stays
  // mounted with its draft.
  if (!initial && load.value) begin(load.value);
  return (
    <ScreenFrame title="编辑地址">
      {initial ? (
        <AddressEditor
          initial={initial}
          isOverseas={isOverseas}
          save={form => changeAddress(id, form)}
          remove={() => removeAddress(id)}
          onDone={() => updateListRow?.(id)}
        />
      ) : (
        <Loaded load={load}>{() => null}</Loaded>
      )}
    </ScreenFrame>
  );
}
