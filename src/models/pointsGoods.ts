/*
 * Builds the `pointsGoods` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const pointsGoods = createModel(createSlice('pointsGoods', {}));
