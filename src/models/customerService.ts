/*
 * Builds the customerService store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const customerService = createModel(createSlice('customerService', {}));
