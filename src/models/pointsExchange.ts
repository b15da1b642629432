/*
 * Builds the `pointsExchange` model from an empty slice, passing no effects.
 */
import { createModel, createSlice } from '@/store/model';

export const pointsExchange = createModel(createSlice('pointsExchange', {}));
