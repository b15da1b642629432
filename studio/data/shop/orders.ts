import { type Member, Refusal, type Studio } from '../../studio.ts';
import { DAY, HOUR, now } from '../clock.ts';
import { type Payment, payments } from '../payments.ts';
import { wallets } from '../wallets.ts';
import type { Address } from './addresses.ts';
import type { Sku } from './goods.ts';
import type { Bill } from './pricing.ts';
import type { Refund } from './refunds.ts';
import { round, type Shelf, sum } from './values.ts';

export const CANCELLED = 0;
export const UNPAID = 10;
export const PAID = 20;
export const SHIPPED = 30;
export const COMPLETED = 40;

const TIME_TO_PAY = HOUR / 2;
const TIME_TO_SHIP = 2 * HOUR;

export interface OrderLine {
  id: number;
  sku: Sku;
  num: number;
  price: number;
  /** Its part of the money and of the coins that the goods of the order cost. */
  pay: number;
  coins: number;
  codes: { verify_code: string; state: number }[];
  refund?: Refund;
}

export interface Invoice {
  type: number;
  company: string;
  tax_number: string;
}

export interface Draft {
  member: Member;
  activity: number;
  /** The sale, exchange or grant that the order comes from. */
  offer?: object;
  lines: { sku: Sku; num: number; price: number; shelf?: Shelf }[];
  address: Address;
  bill: Bill;
  invoice?: Invoice;
  message?: string;
  /** Gives back what the order had used up. */
  onCancel?: () => void;
}

export interface Order extends Omit<Draft, 'lines'> {
  id: number;
  sn: string;
  state: number;
  payment: Payment;
  payment_code: string;
  /** The part of the payment that came from the balance. */
  fromBalance: number;
  created: number;
  paid: number;
  shipped: number;
  finished: number;
  lines: OrderLine[];
  tracking_no: string;
  /** What the shop asks for instead of the bill's amount. */
  revised?: number;
  /** The parcels of an order that is sent in several, with the time at which each goes out. */
  parcels: { id: number; line: OrderLine; sent: number }[];
}

export const deadline = (order: Order) => order.created + TIME_TO_PAY;
export const isVirtual = (order: Order) => order.lines.every(line => line.sku.goods.sample.virtual);
export const units = (order: Order) => sum(order.lines.map(line => line.num));

/** When everything has gone out. */
const shipsAt = ({ paid, parcels }: Order) =>
  Math.max(...parcels.map(one => one.sent), 0) || paid + TIME_TO_SHIP;

const code = (order: number, line: number, n: number) =>
  String(730_000_000_000 + order * 7_919_003 + line * 104_729 + n * 1_299_709);

/** The orders of the shop, the newest first. */
export const orders = (studio: Studio) => {
  const all: Order[] = [];
  const shelves = new Map<Order, [Shelf, number][]>();
  let lineCount = 0;

  /** Reserves the goods and opens the payment; an order that costs nothing is paid at once. */
  function place(draft: Draft, past?: number): Order {
    const created = past ?? now();
    const taken = draft.lines.map(({ sku, shelf, num }): [Shelf, number] => [shelf ?? sku, num]);
    if (taken.some(([shelf, num]) => shelf.stock < num)) throw new Refusal(1, '库存不足，请重新选择');
    if (draft.bill.coins > 0 && !past) {
      studio.use(wallets)(draft.member).addPoints(-draft.bill.coins, '商城订单使用');
    }
    for (const [shelf, num] of taken) {
      shelf.stock -= num;
      shelf.sold += num;
    }

    const id = all.length + 1;
    const { bill } = draft;
    const worth = sum(draft.lines.map(line => line.price * line.num)) || 1;
    const forGoods = Math.max(0, bill.pay - bill.freight.template - bill.freight.unified);
    const payment = studio
      .use(payments)
      .open('goods_buy', draft.member, bill.pay, () => markPaid(order, now(), order.payment_code));
    const order: Order = {
      ...draft,
      id,
      sn: `${created}${String(id).padStart(5, '0')}`,
      state: UNPAID,
      payment,
      payment_code: '',
      fromBalance: 0,
      created,
      paid: 0,
      shipped: 0,
      finished: 0,
      tracking_no: '',
      parcels: [],
      lines: draft.lines.map(({ sku, num, price }) => {
        const share = (price * num) / worth;
        const pay = round(forGoods * share);
        return { id: ++lineCount, sku, num, price, pay, coins: Math.round(bill.coins * share), codes: [] };
      }),
    };
    all.unshift(order);
    shelves.set(order, taken);
    if (bill.pay === 0) studio.use(payments).settle(payment);
    return order;
  }

  function markPaid(order: Order, time: number, payment_code: string) {
    Object.assign(order, { paid: time, payment_code, state: isVirtual(order) ? SHIPPED : PAID });
    for (const line of order.lines) {
      if (!line.sku.goods.sample.virtual) continue;
      line.codes = Array.from({ length: line.num }, (_, n) => ({
        verify_code: code(order.id, line.id, n),
        state: 0,
      }));
    }
  }

  function ship(order: Order, time: number) {
    Object.assign(order, { shipped: time, state: SHIPPED, tracking_no: `YT88${order.sn.slice(-11)}` });
  }

  /** Sends each line in a parcel of its own, a day after the one before. */
  function split(order: Order) {
    order.parcels = order.lines.map((line, n) => ({
      id: order.id * 100 + n + 1,
      line,
      sent: order.paid + TIME_TO_SHIP + n * DAY,
    }));
  }

  function revise(order: Order, amount: number) {
    order.revised = amount;
    order.payment.amount = amount;
  }

  function redeem(verify_code: unknown) {
    const codes = all.flatMap(order => order.lines).flatMap(line => line.codes);
    for (const one of codes) if (one.verify_code === verify_code) one.state = 1;
  }

  function complete(order: Order, time = now()) {
    if (order.state !== SHIPPED || isVirtual(order)) throw new Refusal(1, '订单当前状态不能确认收货');
    Object.assign(order, { finished: time, state: COMPLETED });
  }

  function cancel(order: Order) {
    if (order.state !== UNPAID) throw new Refusal(1, '订单当前状态不能取消');
    order.state = CANCELLED;
    for (const [shelf, num] of shelves.get(order) ?? []) {
      shelf.stock += num;
      shelf.sold -= num;
    }
    if (order.bill.coins > 0) studio.use(wallets)(order.member).addPoints(order.bill.coins, '订单取消退回');
    order.onCancel?.();
  }

  /** Lets happen what has become due since the order was last looked at. */
  function upToDate(order: Order): Order {
    if (order.state === UNPAID && now() >= deadline(order)) cancel(order);
    if (order.state === PAID && now() >= shipsAt(order)) ship(order, shipsAt(order));
    if (
      order.state === SHIPPED &&
      isVirtual(order) &&
      order.lines.every(line => line.codes.every(one => one.state))
    ) {
      Object.assign(order, { state: COMPLETED, finished: now() });
    }
    return order;
  }

  const of = (member: Member) =>
    all
      .filter(order => order.member.id === member.id)
      .map(upToDate)
      .sort((a, b) => b.created - a.created);

  function find(member: Member, id: unknown): Order {
    const order = of(member).find(one => one.id === Number(id));
    if (!order) throw new Refusal(1, '订单不存在');
    return order;
  }

  function findLine(member: Member, id: unknown): { order: Order; line: OrderLine } {
    for (const order of of(member)) {
      const line = order.lines.find(one => one.id === Number(id));
      if (line) return { order, line };
    }
    throw new Refusal(1, '订单商品不存在');
  }

  /** How many units the member has taken from an offer, of one SKU or of all. */
  const taken = (member: Member, offer: object, sku?: Sku) =>
    sum(
      of(member)
        .filter(order => order.offer === offer && order.state !== CANCELLED)
        .flatMap(order => order.lines)
        .filter(line => !sku || line.sku === sku)
        .map(line => line.num),
    );

  return { place, markPaid, ship, split, revise, redeem, complete, cancel, of, find, findLine, taken };
};
