import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { addressService } from '@/services/address';
import { AddressEditor } from './AddressEditor';
import { emptyDraft } from './draft';

export function NewAddress() {
  const { isOverseas, updateListRow } = useRouteParams<'address/add'>();
  return (
    <ScreenFrame title="新建地址">
      <AddressEditor
        initial={emptyDraft}
        isOverseas={isOverseas}
        save={addressService.add}
        onDone={() => updateListRow?.(null)}
      />
    </ScreenFrame>
  );
}
