/*
 * Builds the location store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const location = createModel(createSlice('location', {}));
