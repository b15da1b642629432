/*
 * Builds the `modal` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const modal = createModel(createSlice('modal', {}));
