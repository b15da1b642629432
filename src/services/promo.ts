import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { CouponTerms } from './coupon';

/** A coupon that the member holds. */
export interface CouponUserRecord {
  coupon_user_id: number;
  coupon: CouponTerms;
}

const couponsFor = get<PagingQuery & { cart_ids: number[] }, PagedList<CouponUserRecord>>;

export const promoService = {
  usableCoupons: couponsFor('/server/promo/usableCoupons'),
  unusableCoupons: couponsFor('/server/promo/unusableCoupons'),
  /** `state` 1: coins may pay part of these goods. */
  exchangePoints: get<{ goods_ids: number[] }, { state: number }>('/server/promo/exchangePoints'),
};
