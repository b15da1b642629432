/*
 * Builds the `supplier` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const supplier = createModel(createSlice('supplier', {}));
