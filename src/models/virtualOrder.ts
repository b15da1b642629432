import { createModel, createSlice } from '@/store/model';

export const virtualOrder = createModel(createSlice('virtualOrder', {}));
