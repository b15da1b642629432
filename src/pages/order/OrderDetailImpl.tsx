/*
 * Shows one order above a configurable page, with a footer for whatever can still be done about
 * it. The order and the page load separately, and only the order is waited for. The same reload
 * serves pulling down, the end of the time to pay and the order actions, so each of them brings
 * the title, the body and the footer up to date together.
 */
import { StyleSheet, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { OrderFooterAction } from '@/components/order/OrderFooterAction';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { BasePage } from '@/pages/page/shared/BasePage';
import { OrderState } from '@/services/order';
import { pageService } from '@/services/page';
import { OrderView } from './detail/OrderView';
import { canTrack } from './shared/orderView';
import { readOrder } from './shared/readOrders';
import { useOrderActions } from './shared/useOrderActions';

export const screenProps = { options: standardOptions() };

const BELOW_AN_ORDER = 40001;
/**
 * Used for as long as the extra page has no value, so the order is drawn on the usual background
 * without it.
 */
const PLAIN = { background_color: colors.page };

/** An order with all that can be done about it. */
export default function OrderDetailImpl() {
  useMembersOnly();
  const { id } = useParams<'order/detail'>();
  const load = useLoad(signal => readOrder({ id }, { signal }), { subject: id, onReturn: true });
  const { value: page = PLAIN } = useLoad(signal => pageService.extra({ sign: BELOW_AN_ORDER }, { signal }), {
    quiet: true,
  });
  // False while the order is loading, so the title starts as the general one.
  const isCancelled = load.value?.info.state === OrderState.CANCELLED;
  const actionsOf = useOrderActions(load.reload);

  return (
    <ScreenFrame title={isCancelled ? '订单已取消' : '订单详情'} scroll={false}>
      <Loaded load={load}>
        {({ info }) => {
          // Four of these come straight from the order's own if_ fields; only tracking is worked
          // out here, by canTrack. When none of them is truthy the footer is left out altogether.
          const flags = {
            showCancelBtn: info.if_cancel,
            showPayBtn: info.if_pay,
            showReceiveBtn: info.if_receive,
            showEvaluateBtn: info.if_evaluate,
            showLogisticsBtn: canTrack(info),
          };
          return (
            <View style={styles.fill}>
              <BasePage
                page={page}
                onPullDownRefresh={load.reload}
                ListHeaderComponent={<OrderView order={info} onExpire={load.reload} />}
              />
              {Object.values(flags).some(Boolean) && <OrderFooterAction {...flags} {...actionsOf(info)} />}
            </View>
          );
        }}
      </Loaded>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
