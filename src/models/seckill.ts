/*
 * Builds the `seckill` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const seckill = createModel(createSlice('seckill', {}));
