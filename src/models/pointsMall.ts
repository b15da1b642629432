/*
 * Builds the `pointsMall` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const pointsMall = createModel(createSlice('pointsMall', {}));
