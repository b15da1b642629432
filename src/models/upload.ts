/*
 * Builds the `upload` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const upload = createModel(createSlice('upload', {}));
