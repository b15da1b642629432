/*
 * Lists the member's vouchers in three tabs, each with its own list over the same service. The
 * tab's key serves twice: it names the list for useTabLists and becomes the `state` in the query.
 * The key '0' is a non-empty string and so truthy, which is why that tab does send its state.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { useTabLists } from '@/components/list/useTabLists';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useMembersOnly } from '@/components/useMembersOnly';
import { orderVirtualService, type VirtualOrderRow } from '@/services/orderVirtual';
import { VoucherRow } from './VoucherRow';

export const screenProps = { options: standardOptions('核销码') };

/** By the `state` that the list is asked for. */
const tabs = [
  { key: '', title: '全部' },
  { key: '0', title: '待使用' },
  { key: '1', title: '已核销' },
];
/**
 * Derived from the tabs, so both keep the same order, and made once, so the hook gets the same
 * array on each render.
 */
const keys = tabs.map(tab => tab.key);

/** What the member redeems in a store. */
export default function OrderListImpl() {
  useMembersOnly();
  const { hold, onIndexChange } = useTabLists<VirtualOrderRow>(keys);
  return (
    <ScreenFrame title="核销码" scroll={false}>
      <CustomTabView
        onIndexChange={onIndexChange}
        tabs={tabs.map(tab => ({
          ...tab,
          component: (
            <FlatListCom
              ref={hold(tab.key)}
              service={orderVirtualService.list}
              fetchParams={tab.key ? { state: tab.key } : undefined}
              renderItem={drawRow}
              emptyProps={emptyProps}
            />
          ),
        }))}
      />
    </ScreenFrame>
  );
}

/**
 * Kept outside the component, as is drawRow, so that a new render does not hand the lists new
 * props.
 */
const emptyProps = { desc: '还没有核销码' };
const drawRow = ({ item }: { item: VirtualOrderRow }) => <VoucherRow voucher={item} />;
