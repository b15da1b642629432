/*
 * Covers gifts from the grant list through the chosen item and its price to the order. All four
 * fields start empty and are filled by plain effects of the same names.
 */
import type { OrderPayment } from '@/services/buy';
import { type GiftCalculation, type GiftGrantRecord, type GiftSkuRecord, giftService } from '@/services/gift';
import { emptyInfo, emptyList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const gift = createModel(
  createSlice('gift', {
    grantList: emptyList<GiftGrantRecord>(),
    skuInfo: emptyInfo<GiftSkuRecord>(),
    calculate: emptyInfo<GiftCalculation>(),
    create: emptyInfo<OrderPayment>(),
  }),
  plainEffects(giftService, 'grantList', 'skuInfo', 'calculate', 'create'),
);
