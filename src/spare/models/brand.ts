/*
 * Loads a brand through the catalogue service into the one field info, whose name must match the
 * service's method.
 */
import { brandService } from '@/services/catalogue';
import type { BrandRecord } from '@/services/goods';
import { emptyInfo } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

export const brand = createModel(
  forEveryone(createSlice('brand', { info: emptyInfo<BrandRecord>() })),
  plainEffects(brandService, 'info'),
);
