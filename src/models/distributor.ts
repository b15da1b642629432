/*
 * Builds the distributor store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const distributor = createModel(createSlice('distributor', {}));
