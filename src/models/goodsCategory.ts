/*
 * Builds the goodsCategory store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const goodsCategory = createModel(createSlice('goodsCategory', {}));
