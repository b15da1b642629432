/*
 * Turns orders and refunds into the flat records that are handed out, with amounts as strings of
 * two decimals and yes or no as 1 or 0. orderLine is the common piece: orderRecord uses it for the
 * lines and, through parcelsOf, for the parcels, and refundRecord takes the goods fields from it.
 * Nothing here changes an order or a refund, so a refund shows the state that its last update
 * left.
 */
import { now } from '../clock.ts';
import { specText } from './goods.ts';
import {
  CANCELLED,
  COMPLETED,
  deadline,
  isVirtual,
  type Order,
  type OrderLine,
  SHIPPED,
  UNPAID,
  units,
} from './orders.ts';
import { freightFields } from './pricing.ts';
import { handleBefore, type Refund, refundState, sendBefore } from './refunds.ts';
import { COINS_A_YUAN, money, sum } from './values.ts';

const flag = (value: boolean) => (value ? 1 : 0);

/**
 * Coins count as a discount only when activity is 0: 936 coins then show as 93.60, and in other
 * orders as 0.00. refund_id is 0 for a line without a refund, which works as a mark because real
 * ids start at 1.
 */
export const orderLine = (order: Order, line: OrderLine) => ({
  id: line.id,
  goods_id: line.sku.goods.id,
  goods_sku_id: line.sku.id,
  goods_img: line.sku.img,
  goods_title: line.sku.goods.sample.title,
  goods_spec: line.sku.spec,
  goods_spec_string: specText(line.sku),
  goods_num: line.num,
  goods_price: money(line.price),
  goods_pay_price: money(line.pay),
  goods_revise_price: '0.00',
  order_goods_discount: { points_amount: money(order.activity === 0 ? line.coins / COINS_A_YUAN : 0) },
  marketing_activity: order.activity,
  is_virtual: flag(Boolean(line.sku.goods.sample.virtual)),
  refund_state: refundState({ order, line }),
  refund_id: line.refund?.id ?? 0,
});

/** The parcels of an order; states: 0 waits, 1 is on its way, 2 was received. */
export const parcelsOf = (order: Order) =>
  order.parcels.map(({ id, line, sent }) => {
    // sent may lie in the future. Until then the parcel waits, and its tracking number and time
    // stay blank, so that nothing is shown too early.
    const out = sent <= now();
    return {
      id,
      type: 0,
      state: order.state === COMPLETED ? 2 : flag(out),
      tracking_time: out ? sent : 0,
      tracking_no: out ? `YT${id}${order.sn.slice(-10)}` : '',
      goods: [orderLine(order, line)],
    };
  });

/** What the member receives once the goods have arrived. */
export const earnedCoins = ({ bill }: Order) => Math.floor(bill.pay / 10);

/**
 * Amounts come from the stored bill and are not priced again. is_revise tests for undefined, so an
 * order revised to 0 still counts as revised. The coins to be earned are a tenth of the payment
 * rounded down, 12 for 128.90, and 0 once the order is cancelled. Without parcels,
 * extend_order_package is the number 0 and not an empty list.
 */
export function orderRecord(order: Order) {
  const { bill, address, invoice } = order;
  const { member, reward, coupon, points } = bill.discount;
  const virtual = isVirtual(order);
  const parcels = parcelsOf(order);
  return {
    id: order.id,
    sn: order.sn,
    pay_sn: order.payment.pay_sn,
    state: order.state,
    marketing_activity: order.activity,
    goods_num: units(order),
    amount: money(bill.pay),
    is_revise: flag(order.revised !== undefined),
    revise_amount: money(order.revised ?? 0),
    goods_amount: money(bill.goods),
    freight_fee: freightFields(bill).pay_freight_fee,
    pay_balance: money(order.fromBalance),
    create_time: order.created,
    payment_time: order.paid,
    payment_code: order.payment_code,
    message: order.message ?? '',
    if_pay: flag(order.state === UNPAID),
    if_cancel: flag(order.state === UNPAID),
    if_receive: flag(order.state === SHIPPED && !virtual),
    if_evaluate: flag(order.state === COMPLETED),
    if_deliver: flag(order.shipped > 0 || parcels.some(one => one.state > 0)),
    extend_order_goods: order.lines.map(line => orderLine(order, line)),
    extend_order_extend: {
      reciver_name: address.truename,
      receiver_phone: address.mobile_phone,
      reciver_info: { combine_detail: address.combine_detail, address: address.address },
      tracking_no: order.tracking_no,
    },
    extend_order_invoice: invoice ?? null,
    extend_order_discount: {
      member_amount: money(member),
      reward_amount: money(sum(reward)),
      coupon_amount: money(coupon),
      points_amount: money(points),
    },
    extend_order_points: { present_points: order.state === CANCELLED ? 0 : earnedCoins(order) },
    extend_order_points_exchange: {
      payable_time: deadline(order),
      use_points: order.activity === 4 ? bill.coins : 0,
    },
    extend_order_package: parcels.length > 0 ? parcels : 0,
  };
}

/**
 * refund_amount covers only the money of the line; coins that payBack returns as points are not in
 * it. The number joins creation time and id, so two refunds made at the same moment still differ.
 */
export const refundRecord = (refund: Refund) => {
  const { order, line, tracking } = refund;
  const { goods_id, goods_title, goods_img, goods_spec_string, goods_num } = orderLine(order, line);
  return {
    id: refund.id,
    refund_sn: `TK${refund.created}${refund.id}`,
    order_goods_id: line.id,
    goods_id,
    goods_title,
    goods_img,
    goods_spec_string,
    goods_num,
    refund_type: refund.type,
    handle_state: refund.handle_state,
    is_close: refund.is_close,
    receive: refund.receive,
    create_time: refund.created,
    handle_time: refund.handled,
    handle_expiry_time: handleBefore(refund),
    send_expiry_time: sendBefore(refund),
    tracking_time: tracking.time,
    tracking_company: tracking.company,
    tracking_no: tracking.no,
    tracking_phone: tracking.phone,
    refund_amount: money(line.pay),
    user_reason: refund.reason,
  };
};
