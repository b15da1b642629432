/*
 * Builds the `order` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const order = createModel(createSlice('order', {}));
