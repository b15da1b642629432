/*
 * Holds the coupons that can be used and the reply about exchanging points.
 */
import { type CouponUserRecord, promoService } from '@/services/promo';
import { emptyList, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

/**
 * Before a reply the state of exchangePoints is at result.info.state, afterwards at result.state.
 */
export const promo = createModel(
  createSlice('promo', {
    usableCoupons: emptyList<CouponUserRecord>(),
    /** A reply holds its `state` in the result itself. */
    exchangePoints: { result: { info: { state: 0 } } } as Held<
      { state: number },
      { info: { state: number } }
    >,
  }),
  plainEffects(promoService, 'usableCoupons', 'exchangePoints'),
);
