import type { Amount } from '@/services/goodsRecords';
import { type OrderPackageRecord, type OrderRecord, OrderState } from '@/services/order';

/** What the order costs, also after the shop has set another amount. */
export const amountDue = ({
  is_revise,
  revise_amount,
  amount,
}: Pick<OrderRecord, 'is_revise' | 'revise_amount' | 'amount'>): Amount =>
  is_revise === 1 ? revise_amount : amount;

const payments: Record<string, string> = {
  balance: '学分兑换',
  wechat_app: '微信兑换',
  wechat_mini: '微信兑换',
};

export const paymentText = (payment_code: string) => payments[payment_code] ?? '';

const BY_CARRIER = 0;
const SENT: number[] = [1, 2];

type Sent = Pick<OrderRecord, 'state' | 'if_deliver' | 'extend_order_extend' | 'extend_order_package'>;

/** The parcels of an order that was split. */
export const parcelsOf = ({ extend_order_package }: Pick<Sent, 'extend_order_package'>) =>
  Array.isArray(extend_order_package) ? extend_order_package : [];

export const isSent = ({ state }: OrderPackageRecord) => SENT.includes(state);

/** Whether a line of the order has been sent: parcels go out one by one. */
export const isLineSent = (order: Pick<Sent, 'state' | 'extend_order_package'>, lineId: number) =>
  order.state >= OrderState.SHIPPED ||
  parcelsOf(order).some(parcel => isSent(parcel) && parcel.goods?.some(({ id }) => id === lineId));

/** Whether the way of an order can be followed as a whole; several parcels have a way each. */
export function canTrack(order: Sent): boolean {
  if (order.if_deliver && !order.extend_order_package) {
    const hasLeft = order.state === OrderState.SHIPPED || order.state === OrderState.COMPLETED;
    return hasLeft && !!order.extend_order_extend?.tracking_no;
  }
  const [parcel, ...others] = parcelsOf(order).filter(({ type }) => type === BY_CARRIER);
  return !!parcel && others.length === 0 && isSent(parcel) && parcel.tracking_time > 0;
}

export const parcelsText = (parcels: OrderPackageRecord[]) =>
  `当前订单已拆分成${parcels.length}个包裹，其中${parcels.filter(isSent).length}个已发货`;
