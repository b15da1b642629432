/*
 * Builds the `salesMan` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const salesMan = createModel(createSlice('salesMan', {}));
