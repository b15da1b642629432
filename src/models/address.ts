/*
 * Builds the `address` model from an empty state, without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const address = createModel(createSlice('address', {}));
