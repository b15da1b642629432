import { createModel, createSlice } from '@/store/model';

export const coupon = createModel(createSlice('coupon', {}));
