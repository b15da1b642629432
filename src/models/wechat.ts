/*
 * Builds the 'wechat' model from an empty slice, without effects.
 */
import { createModel, createSlice } from '@/store/model';

export const wechat = createModel(createSlice('wechat', {}));
