/*
 * Builds the goodsCollect store model, empty and without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const goodsCollect = createModel(createSlice('goodsCollect', {}));
