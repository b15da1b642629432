/*
 * Holds the shop's settings in a slice for everyone, so they do not belong to one sign-in.
 */
import { shopService } from '@/services/catalogue';
import { emptyInfo } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

export const shop = createModel(
  forEveryone(createSlice('shop', { info: emptyInfo<{ goods_category_style: number }>() })),
  plainEffects(shopService, 'info'),
);
