/*
 * Builds the categoryPage store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const categoryPage = createModel(createSlice('categoryPage', {}));
