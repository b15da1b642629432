/*
 * Keeps the coupon list, the details of one coupon and the reply of get, each filled by a plain
 * effect over the coupon service.
 */
import { type CouponRecord, couponService } from '@/services/coupon';
import { emptyInfo, emptyList, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const coupon = createModel(
  createSlice('coupon', {
    list: emptyList<CouponRecord>(),
    info: emptyInfo<CouponRecord>(),
    get: { result: {} } as Held<unknown>,
  }),
  plainEffects(couponService, 'list', 'info', 'get'),
);
