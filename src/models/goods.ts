import { createModel, createSlice } from '@/store/model';

export const goods = createModel(createSlice('goods', {}));
