/*
 * Keeps the refund applications of a studio's members and moves them from waiting to paid back,
 * closed or withdrawn. No timer runs here: of and find bring the member's refunds up to date while
 * reading them, so a time limit takes effect at the next read. apply ties a new refund to its
 * order line, sendBack and withdraw look one up and change it, and payBack credits the wallet.
 * Order and line are shared objects, so paying back can also cancel the order.
 */
import { type Member, Refusal, type Studio, text } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import { wallets } from '../wallets.ts';
import { CANCELLED, COMPLETED, type Order, type OrderLine, orders, PAID, SHIPPED } from './orders.ts';

const RETURN = 2;
const WAITING = 0;
const AGREED = 20;
export const REFUNDED = 30;
const WITHDRAWN = 50;
const CLOSED_BY_RECEIPT = 51;

/** The sample shop answers an application, and takes in what was sent back, within five minutes. */
const TIME_TO_HANDLE = 300;
const TIME_TO_RETURN = 7 * DAY;

export const REASONS: Record<number, string[]> = {
  1: ['多拍/错拍/不想要', '未按约定时间发货', '快递一直未送达', '协商一致退款', '其他'],
  2: ['尺码不合适', '颜色/款式与描述不符', '质量问题', '少件/发错货', '其他'],
};

export interface Refund {
  id: number;
  order: Order;
  line: OrderLine;
  type: number;
  reason: string;
  handle_state: number;
  is_close: number;
  /** Of goods sent back: 1 awaited, 2 received. */
  receive: number;
  created: number;
  handled: number;
  tracking: { company: string; no: string; phone: string; time: number };
}

/**
 * A return that was not sent back in time keeps AGREED and only gets is_close set to 1, so both
 * fields have to be checked.
 */
const isOpen = ({ handle_state, is_close }: Refund) =>
  is_close === 0 && (handle_state === WAITING || handle_state === AGREED);

/** Whether the money of a line can be asked for (1), is being asked for (2) or was given back (3). */
export function refundState({ order, line }: { order: Order; line: OrderLine }): number {
  if (line.refund?.handle_state === REFUNDED) return 3;
  if (line.refund && isOpen(line.refund)) return 2;
  // A line whose last refund was withdrawn or closed also gets here and can be asked for again,
  // unless one of its codes has a truthy state.
  const used = line.codes.some(one => one.state);
  return order.state >= PAID && line.pay + line.coins > 0 && !used ? 1 : 0;
}

/** The wishes of members for the money of an order's lines. */
export const refunds = (studio: Studio) => {
  const all: Refund[] = [];

  function payBack(refund: Refund) {
    const { order, line } = refund;
    const wallet = studio.use(wallets)(order.member);
    if (line.pay > 0) wallet.addMoney(line.pay, '订单退款');
    if (line.coins > 0) wallet.addPoints(line.coins, '订单退回');
    // Must come before the check below, which reads this same refund through its line; otherwise
    // the last line paid back would not cancel the order.
    Object.assign(refund, { handle_state: REFUNDED, handled: now() });
    // Nothing is left to be sent or received.
    if (order.lines.every(one => one.refund?.handle_state === REFUNDED)) order.state = CANCELLED;
  }

  /** Lets happen what has become due. */
  function upToDate(refund: Refund): Refund {
    // Each call takes one step at most. An application created at 1000 still waits when read at
    // 1299 and is handled when read at 1300.
    const due = now() - TIME_TO_HANDLE;
    if (!isOpen(refund)) return refund;
    if (refund.order.state === COMPLETED && refund.order.finished >= refund.created) {
      Object.assign(refund, { handle_state: CLOSED_BY_RECEIPT, handled: refund.order.finished });
    } else if (refund.handle_state === WAITING && refund.created <= due) {
      // handled starts the seven days for sending back, so they count from the read that agrees,
      // not from the application.
      if (refund.type === RETURN) Object.assign(refund, { handle_state: AGREED, handled: now() });
      else payBack(refund);
    } else if (refund.handle_state === AGREED && refund.tracking.time > 0 && refund.tracking.time <= due) {
      refund.receive = 2;
      payBack(refund);
    } else if (refund.handle_state === AGREED && !refund.tracking.time && now() > sendBefore(refund)) {
      refund.is_close = 1;
    }
    return refund;
  }

  const of = (member: Member) => all.filter(one => one.order.member.id === member.id).map(upToDate);

  function find(member: Member, id: unknown): Refund {
    const found = of(member).find(one => one.id === Number(id));
    if (!found) throw new Refusal(1, '退款申请不存在');
    return found;
  }

  function apply(member: Member, data: Record<string, unknown>): Refund {
    const { order, line } = studio.use(orders).findLine(member, data.order_goods_id);
    const type = Number(data.refund_type);
    const reason = text(data.reason);
    // Called for its effect, the result is dropped: a return whose time ran out is closed here, so
    // that refundState gives 1 and not 2.
    of(member);
    if (refundState({ order, line }) !== 1) throw new Refusal(1, '该商品当前不能申请退款');
    // A type without a list of reasons is refused here too.
    if (!REASONS[type]?.includes(reason)) throw new Refusal(1, '请选择退款原因');
    // A parcel may have left before the order as a whole counts as shipped.
    const isOut = order.parcels.some(parcel => parcel.line === line && parcel.sent <= now());
    if (type === RETURN && order.state < SHIPPED && !isOut)
      throw new Refusal(1, '商品尚未发货，请选择仅退款');
    // The id follows from the length of the list, so ids stay unique only while no refund is
    // removed from it.
    const refund: Refund = {
      id: all.length + 1,
      order,
      line,
      type,
      reason,
      handle_state: WAITING,
      is_close: 0,
      receive: 1,
      created: now(),
      handled: 0,
      tracking: { company: '', no: '', phone: '', time: 0 },
    };
    line.refund = refund;
    all.unshift(refund);
    return refund;
  }

  function sendBack(member: Member, data: Record<string, unknown>) {
    const refund = find(member, data.id);
    const [company, no, phone] = [data.tracking_company, data.tracking_no, data.tracking_phone].map(text);
    if (refund.handle_state !== AGREED || !isOpen(refund)) throw new Refusal(1, '当前不需要填写物流信息');
    if (!company || !no || !phone) throw new Refusal(1, '请完善物流信息');
    refund.tracking = { company, no, phone, time: now() };
  }

  function withdraw(member: Member, id: unknown) {
    const refund = find(member, id);
    if (refund.handle_state !== WAITING || !isOpen(refund)) throw new Refusal(1, '该申请已不能撤销');
    Object.assign(refund, { handle_state: WITHDRAWN, handled: now() });
  }

  return { of, find, apply, sendBack, withdraw };
};

export const handleBefore = (refund: Refund) => refund.created + 2 * DAY;
/**
 * 0 means that there is no deadline; upToDate compares it with the clock only for agreed refunds.
 */
export const sendBefore = (refund: Refund) =>
  refund.type === RETURN && refund.handle_state === AGREED ? refund.handled + TIME_TO_RETURN : 0;
