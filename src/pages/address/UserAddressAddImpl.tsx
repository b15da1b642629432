/*
 * Adds a new address through `AddressEditor`, starting from an empty draft and without a delete
 * button. The sender made by `addOnce` gets the form, the request and a look at the saved
 * addresses.
 */
import { useState } from 'react';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { type AddressForm, addressService } from '@/services/address';
import { mapResult } from '@/utils/apiResponse';
import { addOnce } from '@/utils/once';
import { AddressEditor } from './AddressEditor';
import { emptyDraft, isSaved } from './draft';

export const screenProps = { options: standardOptions() };

export default function UserAddressAddImpl() {
  useMembersOnly();
  const { isOverseas, updateListRow } = useParams<'address/add'>();
  // Kept in state so that it outlives renders: a fresh one each time would know nothing of an
  // earlier attempt.
  const [send] = useState(() => addOnce());
  // The look-up gives back the matching addresses themselves, not a yes or no, out of the first
  // 100; an empty list means that none matches.
  const add = (form: AddressForm) =>
    send(form, addressService.add, async () =>
      mapResult(await addressService.list({ page: 1, rows: 100 }), ({ list }) =>
        list.filter(address => isSaved(form, address)),
      ),
    );
  return (
    <ScreenFrame title="新建地址">
      <AddressEditor
        initial={emptyDraft}
        isOverseas={isOverseas}
        save={add}
        onDone={() => updateListRow?.(null)}
      />
    </ScreenFrame>
  );
}
