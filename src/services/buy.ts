import { get, post } from '@/utils/service';
import type { Amount } from './goodsRecords';

/** What every pricing of an order tells. */
export interface OrderAmounts {
  pay_amount: Amount;
  /** Coins that go with the order. */
  exchange_use_points?: number;
  pay_freight_fee: Amount;
  freight_template_fee?: Amount;
  freight_unified_fee?: Amount;
  goods_freight_list?: unknown[];
}

export interface OrderCalculation extends OrderAmounts {
  goods_amount: Amount;
  discount?: {
    member_amount?: Amount;
    reward_amount_list?: { reward_amount: Amount }[];
    coupon_amount?: Amount;
    points_amount?: Amount;
  };
}

/** A created order, as the cashier needs it. */
export interface OrderPayment {
  pay_sn: string;
  [field: string]: unknown;
}

/** `type` 0 for a person, 1 for a company. */
export interface OrderInvoice {
  type: number;
  company?: string;
  tax_number?: string;
}

export interface OrderCalculateRequest {
  cart_ids: number[];
  address_id?: number;
  coupon_user_id?: number;
  /** 1: points pay part of the price. */
  exchange_state?: number;
}

export interface OrderCreateRequest extends OrderCalculateRequest {
  way: 'cart' | 'buy_now';
  address_id: number;
  message?: string;
  invoice?: OrderInvoice;
}

/** An order of one goods in a flash sale or an exchange offer, priced and created outside the cart. */
export interface ActivityOrderRequest {
  goods_sku_id: number;
  goods_id: number;
  goods_number: number;
  address_id?: number;
  message?: string;
  invoice?: OrderInvoice;
}

export type PaidOrderType = 'goods_buy' | 'assets_recharge' | 'member_card_buy' | 'virtual_order_buy';

export interface PayRequest {
  order_type: PaidOrderType;
  pay_sn: string;
  payment_code: 'balance' | 'wechat' | 'alipay';
  payment_channel: 'balance' | 'wechat_app' | 'alipay_app';
  openid?: string;
  /** 1: the balance pays as much as it can. */
  is_balance?: number;
  source?: number;
}

/** What the WeChat SDK is started with. */
export interface WechatPayContent {
  partnerid: string;
  prepayid: string;
  noncestr: string;
  timestamp: string | number;
  package: string;
  sign: string;
}

/** For Alipay `content` is the order text of its SDK; a payment by balance has none. */
export interface PayReply {
  content?: WechatPayContent | string;
}

interface AlipaySyncRequest {
  order_type: PaidOrderType;
  pay_sn: string;
  source: number;
  /** The SDK's answer as it came. */
  alipay_result: { resultStatus: string; memo?: string; result?: string };
}

export const buyService = {
  calculate: post<OrderCalculateRequest, OrderCalculation>('/server/buy/calculate'),
  create: post<OrderCreateRequest, OrderPayment>('/server/buy/create'),
  info: get('/server/buy/info'),
  pay: post<PayRequest, PayReply>('/server/buy/pay'),
  alipaySync: post<AlipaySyncRequest, { paid: boolean; member_card_user_id?: number }>(
    '/server/buy/alipaySync',
  ),
};
