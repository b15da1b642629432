/*
 * Declares the typed requests for goods granted to a member. The SKU, the amounts and the order
 * itself are each asked for by `gift_grant_id`; amounts can be calculated without an address, but
 * creating the order requires one and yields an `OrderPayment`.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { OrderAmounts, OrderPayment } from './buy';
import type { Amount, SpecEntry } from './goodsRecords';

/** Goods granted to the member. Times are unix seconds. */
export interface GiftGrantRecord {
  id: number;
  goods_id: number;
  goods_sku_title: string;
  goods_sku_img: string;
  /** 0 to be claimed, 1 claimed. */
  state: number;
  expire_time: number;
  create_time: number;
  finish_time: number;
}

export interface GiftSkuRecord {
  title: string;
  price: Amount;
  /**
   * May come as text, and "0" is truthy, so convert it before testing for stock.
   */
  stock: number | string;
  img: string;
  spec: SpecEntry[];
  weight: Amount;
}

export interface GiftCalculation extends OrderAmounts {
  goods_amount: Amount;
  gift_amount: Amount;
}

export const giftService = {
  grantList: get<PagingQuery, PagedList<GiftGrantRecord>>('/server/gift/grantList'),
  skuInfo: get<{ gift_grant_id: number }, GiftSkuRecord>('/server/gift/skuInfo'),
  calculate: post<{ gift_grant_id: number; address_id?: number }, GiftCalculation>('/server/gift/calculate'),
  create: post<{ gift_grant_id: number; address_id: number; message?: string }, OrderPayment>(
    '/server/gift/create',
  ),
};
