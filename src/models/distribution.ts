/*
 * Builds the distribution store model, which starts empty and adds no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const distribution = createModel(createSlice('distribution', {}));
