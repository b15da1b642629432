/*
 * Works out from a refund record and a given time the lines that tell how the refund stands. Both
 * builders list pairs of a condition and a line and keep the lines whose condition holds, so there
 * may be none or several, in the order of the list. They share the tests for waiting and
 * returning, so card and banners agree on those. The clock is passed in, which makes the result
 * depend on the arguments alone.
 */
import type { RefundRecord } from '@/services/refund';

export const REFUND_TYPES = { MONEY: 1, RETURN: 2 } as const;
export const HANDLED = {
  WAITING: 0,
  AGREED: 20,
  REFUNDED: 30,
  WITHDRAWN: 50,
  CLOSED_BY_RECEIPT: 51,
} as const;

const AWAITED = 1;
const RECEIVED = 2;

/**
 * A closed refund no longer waits, even if its `handle_state` is still 0.
 */
export const isWaiting = ({ is_close, handle_state }: RefundRecord) =>
  is_close === 0 && handle_state === HANDLED.WAITING;

/** The shop has agreed, and the goods go back. */
export const isReturning = ({ refund_type, handle_state, is_close, send_expiry_time }: RefundRecord) =>
  refund_type === REFUND_TYPES.RETURN &&
  handle_state === HANDLED.AGREED &&
  is_close === 0 &&
  send_expiry_time > 0;

/**
 * Whatever isn't 1 reads as a return, a missing type included.
 */
export const refundTypeText = (refund_type?: number) =>
  refund_type === REFUND_TYPES.MONEY ? '仅退款' : '退货退款';

export interface StateLine {
  text: string;
  /** Counted down to. */
  until?: number;
  /** When it was so. */
  at?: number;
}

type Case = [holds: boolean, line: StateLine];

/**
 * An empty array makes `flatMap` drop a case: `[[true, a], [false, b]]` gives `[a]`.
 */
const holding = (cases: Case[]) => cases.flatMap(([holds, line]) => (holds ? [line] : []));

/** How a refund stands, as its card in the list says it. Times are unix seconds. */
export function cardLines(refund: RefundRecord, now: number): StateLine[] {
  const { handle_state, send_expiry_time, handle_expiry_time } = refund;
  const returning = isReturning(refund);
  // The conditions aren't exclusive: a refunded record that is also closed gets both lines. A
  // return whose deadline equals `now` counts as late. The waiting line keeps its `until` even
  // when that has passed, unlike the banner.
  return holding([
    [handle_state === HANDLED.REFUNDED, { text: '退款完成' }],
    [handle_state === HANDLED.WITHDRAWN, { text: '已撤销退款申请' }],
    [handle_state === HANDLED.CLOSED_BY_RECEIPT, { text: '确认收货，自动关闭退款申请' }],
    [refund.is_close === 1, { text: '退款关闭' }],
    [returning && send_expiry_time > now, { text: '待买家发货 还剩', until: send_expiry_time }],
    [returning && send_expiry_time <= now && !refund.tracking_time, { text: '买家发货超时' }],
    [isWaiting(refund), { text: '退款待处理 还剩', until: handle_expiry_time }],
  ]);
}

/** The same as the banners of the refund's own screen. */
export function bannerLines(refund: RefundRecord, now: number): StateLine[] {
  const { handle_state, handle_time, receive, tracking_time } = refund;
  const returning = isReturning(refund);
  // With `now` at 1000, a deadline of 2000 stays and one of 500 becomes undefined, so the banner
  // keeps its text but has nothing to count down to.
  const ahead = (time: number) => (time > now ? time : undefined);
  return holding([
    [isWaiting(refund), { text: '请等待商家处理', until: ahead(refund.handle_expiry_time) }],
    [
      returning && receive === AWAITED && !tracking_time,
      { text: '请退货并填写物流信息', until: ahead(refund.send_expiry_time) },
    ],
    [returning && receive === AWAITED && tracking_time > 0, { text: '等待商家确认收货中' }],
    [returning && receive === RECEIVED, { text: '商家已确认收货，等待退款中' }],
    [handle_state === HANDLED.REFUNDED, { text: '退款成功', at: handle_time }],
    [refund.is_close === 1, { text: '退款关闭', at: handle_time }],
  ]);
}
