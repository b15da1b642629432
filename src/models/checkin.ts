/*
 * Builds the checkin store model, empty and without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const checkin = createModel(createSlice('checkin', {}));
