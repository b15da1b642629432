/*
 * Lists coupons, reads one and claims one, each through couponService, with the latest outcome
 * kept under the request's own name.
 */
import { type CouponRecord, couponService } from '@/services/coupon';
import { emptyInfo, emptyList, emptyResult } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const coupon = createModel(
  createSlice('coupon', {
    list: emptyList<CouponRecord>(),
    info: emptyInfo<CouponRecord>(),
    get: emptyResult(),
  }),
  plainEffects(couponService, 'list', 'info', 'get'),
);
