import { StackActions } from '@react-navigation/native';
import { useAppNavigation } from '@/components/navigation';
import { useWrite } from '@/components/useWrite';
import { type OrderRecord, orderService } from '@/services/order';
import { useDispatch } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { askFirst } from './askFirst';
import { amountDue, parcelsOf } from './orderView';
import { useLogistics } from './useLogistics';

const writes = {
  cancel: { send: orderService.cancel, done: '订单已取消' },
  confirmReceipt: { send: orderService.confirmReceipt, done: '已确认收货' },
};

/** What a member does with an order, in the list and on its own screen. `onChanged` reads it anew. */
export function useOrderActions(onChanged: () => unknown) {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const openLogistics = useLogistics();

  const [write] = useWrite(async (name: keyof typeof writes, id: number) => {
    const reply = await writes[name].send({ id });
    if (succeeded(reply)) toasts.success(writes[name].done);
    else toasts.fail(reasonOf(reply));
    void dispatch({ type: 'user/assetsInfo' });
    await onChanged();
  });

  return (order: OrderRecord) => {
    const { id } = order;
    return {
      onCancel: () => askFirst('确定要取消该订单吗？', () => void write('cancel', id)),
      onReceive: () => askFirst('确认已经收到商品了吗？', () => void write('confirmReceipt', id)),
      onEvaluate() {
        const [line] = order.extend_order_goods;
        if (line) navigation.navigate('goods/evaluateList', { goods_id: line.goods_id });
      },
      onLogistics() {
        const [parcel, ...others] = parcelsOf(order);
        if (others.length > 0) navigation.navigate('order/package/detail', { id });
        else void openLogistics(parcel ? { order_package_id: parcel.id } : { id });
      },
      onPay: () =>
        navigation.navigate('pay', {
          orderInfo: { ...order },
          pay_amount: amountDue(order),
          order_type: 'goods_buy',
          // In the place of the cashier.
          paySuccess: () => navigation.dispatch(StackActions.replace('pay/success', { id })),
        }),
    };
  };
}
