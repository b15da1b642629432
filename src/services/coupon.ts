import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { Amount } from './goodsRecords';

/** Times are unix seconds. */
export interface CouponTerms {
  id?: number;
  title: string;
  /** 1: `coupon_type1` off the price, else the price times `coupon_type2`, in tenths. */
  coupon_type: number;
  coupon_type1?: { reduce_amount: Amount } | null;
  coupon_type2?: { discount: Amount } | null;
  /** 1: for any amount, else from `threshold_order_amount` on. */
  threshold_choice: number;
  threshold_order_amount: Amount;
  /** 1: from start to end, 2 or 3: for some days from the day it is taken, or from the next. */
  valid_time_choice: number;
  valid_start_time?: number;
  valid_end_time?: number;
  valid_today_limit_day?: number;
  valid_morrow_limit_day?: number;
  /** 1: for the whole shop, 2: for some goods, 3: for all but some. */
  goods_choice: number;
}

export interface CouponRecord extends CouponTerms {
  id: number;
  /** 1: the member may take it. */
  is_can_receive: number;
}

export const couponService = {
  list: get<PagingQuery, PagedList<CouponRecord>>('/server/coupon/list'),
  info: get<{ id: number }, CouponRecord>('/server/coupon/info'),
  /** Takes the coupon for the member. */
  get: post<{ id: number }>('/server/coupon/get'),
};
