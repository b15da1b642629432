/*
 * Builds the `page` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const page = createModel(createSlice('page', {}));
