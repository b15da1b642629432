/*
 * Builds the 'withdrawal' model from an empty slice, without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const withdrawal = createModel(createSlice('withdrawal', {}));
