/*
 * Builds the goodsOverseas store model, which starts empty and adds no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const goodsOverseas = createModel(createSlice('goodsOverseas', {}));
