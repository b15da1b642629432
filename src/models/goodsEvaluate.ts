/*
 * Builds the goodsEvaluate store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const goodsEvaluate = createModel(createSlice('goodsEvaluate', {}));
