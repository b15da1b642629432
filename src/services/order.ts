import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { Amount } from './goodsRecords';

/** The `state` of an order. */
export const OrderState = { CANCELLED: 0, UNPAID: 10, PAID: 20, SHIPPED: 30, COMPLETED: 40 } as const;

/** The `refund_state` of an order's line; with any other one there is nothing to refund. */
export const LINE_REFUNDS = { POSSIBLE: 1, UNDER_WAY: 2, FINISHED: 3 } as const;

export interface OrderGoodsRecord {
  /** What refunds call `order_goods_id`. */
  id: number;
  goods_id: number;
  goods_img: string;
  goods_title: string;
  goods_spec: { value_id: number; name: string; value_name: string }[];
  goods_num: number;
  goods_price: Amount;
  /** One of `GOODS_TYPES`. */
  marketing_activity: number;
  /** 1: redeemed in a store by write-off codes. */
  is_virtual: number;
  /** One of `LINE_REFUNDS`. */
  refund_state: number;
  refund_id: number;
}

export interface OrderGoodsInfo extends OrderGoodsRecord {
  goods_spec_string: string;
  goods_pay_price: Amount;
  goods_revise_price: Amount;
  order_goods_discount?: { points_amount: Amount };
}

export interface OrderPackageRecord {
  id: number;
  /** 0: goods sent by a carrier. */
  type: number;
  /** 1: shipped, 2: received. */
  state: number;
  tracking_time: number;
  tracking_no?: string;
  goods?: OrderGoodsRecord[];
}

export interface OrderDiscount {
  coupon_amount?: Amount;
  member_amount?: Amount;
  points_amount?: Amount;
  reward_amount?: Amount;
}

/** The flags say what the member can do with the order; an absent one counts as no. */
export interface OrderRecord {
  id: number;
  sn: string;
  pay_sn: string;
  /** One of `OrderState`. */
  state: number;
  /** One of `GOODS_TYPES`. */
  marketing_activity: number;
  goods_num: number;
  amount: Amount;
  /** 1: the shop has set another amount, `revise_amount`. */
  is_revise: number;
  revise_amount: Amount;
  goods_amount: Amount;
  freight_fee: Amount;
  pay_balance: Amount;
  create_time: number;
  /** 0 while unpaid. */
  payment_time: number;
  payment_code: string;
  if_pay?: number;
  if_cancel?: number;
  if_receive?: number;
  if_evaluate?: number;
  if_deliver?: number;
  /** WeChat has confirmed the payment, and the studio hasn't heard of it yet: known to this phone alone. */
  isConfirming?: boolean;
  extend_order_goods: OrderGoodsRecord[];
  extend_order_extend?: {
    reciver_name: string;
    receiver_phone: string;
    reciver_info: { combine_detail: string; address: string };
    tracking_no?: string;
  };
  extend_order_invoice?: { type: number; company: string; tax_number: string } | null;
  extend_order_discount?: OrderDiscount | null;
  extend_order_points?: { present_points: Amount } | null;
  extend_order_points_exchange?: { payable_time: number; use_points: number } | null;
  /** The packages, or 0 for an order that was not split. */
  extend_order_package?: OrderPackageRecord[] | 0;
}

/** How many orders are in each state. */
export interface OrderStateCounts {
  state_new: number;
  state_pay: number;
  state_send: number;
  state_success: number;
  state_close: number;
  state_unevaluate: number;
  state_refund: number;
}

export interface OrderInfo {
  info: OrderRecord;
  order_log: unknown;
}

export const orderService = {
  stateNum: get<object, OrderStateCounts>('/server/order/stateNum'),
  list: get<PagingQuery, PagedList<OrderRecord>>('/server/order/list'),
  info: get<{ id: number }, OrderInfo>('/server/order/info'),
  cancel: post<{ id: number }>('/server/order/cancel'),
  confirmReceipt: post<{ id: number }>('/server/order/confirmReceipt'),
  deliverInfo: get('/server/order/deliverInfo'),
  /** The address of the tracking page, of an order or of one of its packages. */
  logistics: get<{ id: number } | { order_package_id: number }, { url: string }>(
    '/server/order/logisticsQuery',
  ),
  goodsList: get('/server/order/goodsList'),
  goodsInfo: get<{ id: number }, OrderGoodsInfo>('/server/order/goodsInfo'),
};
