/*
 * Builds the `promo` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const promo = createModel(createSlice('promo', {}));
