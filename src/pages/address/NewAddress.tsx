/*
 * Opens `AddressEditor` with an empty draft and adds what it returns as a new address. The list
 * below is told with `null`, as there is no known row to update.
 */
import { useState } from 'react';
import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { type AddressForm, addressService } from '@/services/address';
import { mapResult } from '@/utils/apiResponse';
import { sendOnce } from '@/utils/sendOnce';
import { AddressEditor } from './AddressEditor';
import { emptyDraft, isSaved } from './draft';

export const screenProps = { options: standardOptions() };

export default function NewAddress() {
  useMembersOnly();
  const { isOverseas, updateListRow } = useRouteParams<'address/add'>();
  // React calls `sendOnce` for the first render alone and keeps its result, so that repeated
  // attempts from this screen go through the same `send`.
  const [send] = useState(sendOnce);
  // `send` gets the request and a way to find out whether the address is there already: one of the
  // first 100 that `isSaved` matches with the form.
  const add = (form: AddressForm) =>
    send(
      () => addressService.add(form),
      async () =>
        mapResult(await addressService.list({ page: 1, rows: 100 }), ({ list }) =>
          list.some(address => isSaved(form, address)),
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
