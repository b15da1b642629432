/*
 * Builds the `orderVirtual` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const orderVirtual = createModel(createSlice('orderVirtual', {}));
