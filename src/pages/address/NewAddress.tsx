import { useRouteParams } from '@/components/navigation';
import { addressService } from '@/services/address';
import { AddressEditor } from './AddressEditor';
import { type AddressFamily, AddressFrame } from './AddressFrame';
import { emptyDraft } from './draft';

export function NewAddress({ family }: { family: AddressFamily }) {
  const { isOverseas, updateListRow } = useRouteParams<'address/add'>();
  return (
    <AddressFrame family={family} title="新建地址">
      <AddressEditor
        initial={emptyDraft}
        isOverseas={isOverseas}
        save={addressService.add}
        onDone={() => updateListRow?.(null)}
      />
    </AddressFrame>
  );
}
