/*
 * Builds the `promote` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const promote = createModel(createSlice('promote', {}));
