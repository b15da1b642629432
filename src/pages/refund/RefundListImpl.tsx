/*
 * Lists the member's refunds, fetched through refundService.list, and opens the detail screen with
 * the id of the one pressed. The frame's own scrolling is off because the list scrolls itself.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { RefundCard } from '@/components/refund/RefundCard';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { type RefundRecord, refundService } from '@/services/refund';

export const screenProps = { options: standardOptions() };

/** All that the member wants, or has got, money back for. */
export default function RefundListImpl() {
  useMembersOnly();
  const navigation = useAppNavigation();
  return (
    <ScreenFrame title="退款/售后" scroll={false}>
      <FlatListCom
        onReturn
        service={refundService.list}
        emptyProps={emptyProps}
        renderItem={({ item }: { item: RefundRecord }) => (
          <RefundCard
            refundInfo={item}
            onPress={() => navigation.navigate('refund/detail', { id: item.id })}
          />
        )}
      />
    </ScreenFrame>
  );
}

/**
 * Kept outside the component so that each render passes the same object; it is first read at
 * render time, when the module has been evaluated.
 */
const emptyProps = { desc: '还没有退款申请' };
