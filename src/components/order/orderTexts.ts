import { GOODS_TYPES } from '@/services/goodsRecords';
import { type OrderGoodsRecord, type OrderRecord, OrderState } from '@/services/order';
import { listOf } from '@/utils/listOf';

const states: Record<number, string> = {
  [OrderState.CANCELLED]: '已取消',
  [OrderState.PAID]: '待发货',
  [OrderState.SHIPPED]: '已发货',
  [OrderState.COMPLETED]: '已完成',
};

export function orderStateText(state: number | undefined, canPay: boolean): string {
  if (state === OrderState.UNPAID) return canPay ? '等待付款' : '已超时';
  return (state !== undefined && states[state]) || '';
}

const activities: Record<number, string> = {
  [GOODS_TYPES.GROUP]: '拼团',
  [GOODS_TYPES.SECKILL]: '秒杀',
  [GOODS_TYPES.GIFT]: '赠品',
  [GOODS_TYPES.POINTS_EXCHANGE]: '塔币兑换',
};

/** What an order or a line of it came from; nothing for an ordinary purchase. */
export const activityText = (marketing_activity?: number): string =>
  (marketing_activity !== undefined && activities[marketing_activity]) || '';

/** The size, colour and the like of an ordered line. */
export const specText = ({ goods_spec }: Pick<OrderGoodsRecord, 'goods_spec'>): string =>
  listOf(goods_spec)
    .flatMap(({ value_id, name, value_name }) => (value_id > 0 ? [`${name}:${value_name}`] : []))
    .join('  ');

type Payable = Pick<OrderRecord, 'if_cancel' | 'isConfirming' | 'state' | 'payment_time'>;

/** Whether the studio has been paid, also if it has given the money back since. */
export const isPaid = ({ state, payment_time }: Pick<Payable, 'state' | 'payment_time'>) =>
  payment_time > 0 || state >= OrderState.PAID;

/** What the amount of an order is to the member: one that has ended unpaid cost them nothing. */
export function amountText(order: Payable): string {
  if (order.if_cancel) return '需付款';
  return order.isConfirming || isPaid(order) ? '实付款' : '订单金额';
}
