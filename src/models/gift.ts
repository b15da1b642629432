/*
 * Builds the gift store model, empty and without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const gift = createModel(createSlice('gift', {}));
