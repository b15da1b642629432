import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { CouponTerms } from './coupon';

/** A coupon that the member holds. */
export interface CouponUserRecord {
  coupon_user_id: number;
  coupon: CouponTerms;
}

export const promoService = {
  usableCoupons: get<PagingQuery & { cart_ids: number[] }, PagedList<CouponUserRecord>>(
    '/server/promo/usableCoupons',
  ),
  /** `state` 1: coins may pay part of these goods. */
  exchangePoints: get<{ goods_ids: number[] }, { state: number }>('/server/promo/exchangePoints'),
};
