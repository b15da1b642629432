/*
 * Builds the `payment` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const payment = createModel(createSlice('payment', {}));
