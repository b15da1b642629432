/*
 * Builds the checkinMicroblog store model with empty state and no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const checkinMicroblog = createModel(createSlice('checkinMicroblog', {}));
