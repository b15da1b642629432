/*
 * Builds the `shop` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const shop = createModel(createSlice('shop', {}));
