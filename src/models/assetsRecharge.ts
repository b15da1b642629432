/*
 * Builds the `assetsRecharge` model from an empty state, without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const assetsRecharge = createModel(createSlice('assetsRecharge', {}));
