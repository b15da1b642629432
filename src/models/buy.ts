/*
 * Builds the buy store model, which starts empty and adds no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const buy = createModel(createSlice('buy', {}));
