import { REFUND_TYPES } from '@/components/refund/refundStates';
import type { OrderGoodsInfo } from '@/services/order';
import type { RefundApplication } from '@/services/refund';

/** What a member says of returned goods; the studio takes its place in the list, from 1. */
export const ARRIVALS = ['未收到货', '已收到货'];

/** An application while it is written. */
export interface Application {
  reason: string;
  arrival: string;
  explanation: string;
  images: string[];
}

export const emptyApplication: Application = { reason: '', arrival: '', explanation: '', images: [] };

interface Subject {
  /** Of the order's line. */
  id: number;
  refund_type: number;
}

export function whatIsMissing({ reason, arrival }: Application, refund_type: number): string | undefined {
  if (!reason) return '请选择退款原因';
  if (refund_type === REFUND_TYPES.RETURN && !arrival) return '请选择货物状态';
  return undefined;
}

/** What the studio is sent. */
export const applicationOf = (
  { reason, arrival, explanation, images }: Application,
  { id, refund_type }: Subject,
): RefundApplication => ({
  refund_type,
  order_goods_id: id,
  reason,
  user_explain: explanation.trim(),
  images,
  ...(refund_type === REFUND_TYPES.RETURN && { user_receive: ARRIVALS.indexOf(arrival) + 1 }),
});

/** The money that comes back, and the part that had been paid in points, if any. */
export function moneyBack(line: OrderGoodsInfo) {
  const points = line.order_goods_discount?.points_amount;
  return {
    money: Number(line.goods_revise_price) > 0 ? line.goods_revise_price : line.goods_pay_price,
    points: Number(points) > 0 ? String(points) : undefined,
  };
}
