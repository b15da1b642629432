/*
 * Builds the `refund` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const refund = createModel(createSlice('refund', {}));
