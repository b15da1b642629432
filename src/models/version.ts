/*
 * Builds the 'version' model from an empty slice, without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const version = createModel(createSlice('version', {}));
