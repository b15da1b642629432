/*
 * Builds the brand store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const brand = createModel(createSlice('brand', {}));
