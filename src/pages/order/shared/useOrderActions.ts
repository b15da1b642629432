/*
 * Gives each order its handlers for cancelling, receiving, paying, tracking and looking at
 * reviews. Receiving and paying first read the order anew through readFor and go on only if the
 * flag still allows it and the screen is still in front. Cancelling and confirming receipt end in
 * the shared change, which writes, tells the member the outcome and has the caller's data read
 * again.
 */
import { StackActions } from '@react-navigation/native';
import { askFirst } from '@/components/askFirst';
import { useAppNavigation } from '@/components/navigation';
import { useWrite, useWriteEach } from '@/components/useWrite';
import { tx } from '@/i18n/tx';
import { LINE_REFUNDS, type OrderRecord, OrderState, orderService } from '@/services/order';
import { useDispatch } from '@/store/hooks';
import { ActionSheet } from '@/ui';
import { mapResult, reasonOf, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { say, toasts } from '@/utils/toasts';
import { amountDue, parcelsOf } from './orderView';
import { readOrder } from './readOrders';
import { useLogistics } from './useLogistics';

/**
 * `state` is what the order must have reached once the write took effect; change compares it with
 * a fresh reading, so it has to match the write beside it.
 */
const writes = {
  cancel: { write: orderService.cancel, done: '订单已取消', state: OrderState.CANCELLED },
  confirmReceipt: { write: orderService.confirmReceipt, done: '已确认收货', state: OrderState.COMPLETED },
};

/** Seconds, as long as a request can take. */
const UNTIL_ANSWERED = 60;

const ENDS_REFUND = {
  text: '订单中有商品正在退款，确认收货后退款申请会自动关闭。如果还要退款，请等退款完成后再确认收货。',
  label: '关闭退款并收货',
  final: true,
};

/** What a member does with an order, in the list and on its own screen. `onChanged` reads it anew. */
export function useOrderActions(onChanged: () => unknown) {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const openLogistics = useLogistics();

  // Hands changeOnce the write and a check that reads the order's state. The check uses
  // orderService.info directly, since readOrder would only adjust the payment flags, which don't
  // matter here.
  const change = useWriteEach(async (id, name: keyof typeof writes) => {
    const { write, done, state } = writes[name];
    const reply = await changeOnce()(
      () => write({ id }),
      async () => mapResult(await orderService.info({ id }), ({ info }) => info.state === state),
    );
    if (succeeded(reply)) toasts.success(done);
    else toasts.notDone(reply);
    void dispatch({ type: 'user/assetsInfo' });
    // Starts after a refusal too, for the order may stand differently from what is drawn.
    const read = onChanged();
    // Who was refused may try again at once.
    if (succeeded(reply)) await read;
  });

  /** The order as it stands now, if this can still be done with it: it may have changed since it was read. */
  async function readFor(id: number, flag: 'if_pay' | 'if_receive'): Promise<OrderRecord | undefined> {
    // Without covering the screen: the member may go back meanwhile.
    say('info', '加载中', UNTIL_ANSWERED);
    // readOrder sets if_pay to 0 for a payment that is already confirmed, so the flag below also
    // stops a second payment.
    const reply = await readOrder({ id });
    if (!succeeded(reply)) toasts.fail(reasonOf(reply));
    else if (reply.result.info[flag]) {
      // The notice was asked for with 60 seconds, so it is taken down as soon as the order is
      // here.
      toasts.clear();
      return reply.result.info;
    } else {
      toasts.info('订单状态已更新');
      await onChanged();
    }
    // Stands for a failed reading as well as for a changed order. The member has been told by
    // then, so callers just stop.
    return undefined;
  }

  const [receive] = useWrite(async (id: number) => {
    const order = await readFor(id, 'if_receive');
    if (!order || !navigation.isFocused()) return;
    const isRefunding = order.extend_order_goods.some(line => line.refund_state === LINE_REFUNDS.UNDER_WAY);
    const { length: parcels } = parcelsOf(order);
    // Three parcels are asked about by number; one or none gets the plain question. The write
    // waits for the confirmation, not for this function.
    askFirst(
      parcels > 1 ? `确认${parcels}个包裹都已经收到了吗？` : '确认已经收到商品了吗？',
      () => void change(id, 'confirmReceipt'),
      isRefunding ? ENDS_REFUND : undefined,
    );
  });

  const [pay] = useWrite(async (id: number) => {
    const order = await readFor(id, 'if_pay');
    if (!order || !navigation.isFocused()) return;
    // Amount and order come from the reading just made, so a sum that the shop has revised
    // meanwhile is the one passed on.
    navigation.navigate('pay', {
      orderInfo: { ...order },
      pay_amount: amountDue(order),
      order_type: 'goods_buy',
      // In the place of the cashier.
      paySuccess: () => navigation.dispatch(StackActions.replace('pay/success', { id })),
    });
  });

  return (order: OrderRecord) => {
    const { id } = order;
    return {
      onCancel: () => askFirst('确定要取消该订单吗？', () => void change(id, 'cancel')),
      onReceive: () => void receive(id),
      onEvaluate() {
        // One entry for each goods: lines with the ids 5, 7, 5 give 5 and 7, where 5 keeps its
        // first place and takes the last title.
        const goods = [...new Map(order.extend_order_goods.map(line => [line.goods_id, line.goods_title]))];
        // The cancel button's index lies one past the last goods, so nothing is found there and
        // nothing opens. An order without lines ends the same way.
        const see = (at: number) => {
          const [goods_id] = goods[at] ?? [];
          if (goods_id) navigation.navigate('goods/evaluateList', { goods_id });
        };
        if (goods.length < 2) return see(0);
        const options = [...goods.map(([, title]) => title), tx('取消')];
        ActionSheet.showActionSheetWithOptions(
          { title: tx('查看评价'), options, cancelButtonIndex: goods.length },
          see,
        );
      },
      onLogistics() {
        // Several parcels lead to their own screen. A single parcel is looked up by its own id, an
        // order that was not split by the order's id.
        const [parcel, ...others] = parcelsOf(order);
        if (others.length > 0) navigation.navigate('order/package/detail', { id });
        else void openLogistics(parcel ? { order_package_id: parcel.id } : { id });
      },
      onPay: () => void pay(id),
    };
  };
}
