import { createModel, createSlice } from '@/store/model';

export const cart = createModel(createSlice('cart', {}));
