import { createModel, createSlice } from '@/store/model';

export const card = createModel(createSlice('card', {}));
