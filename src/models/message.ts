import { createModel, createSlice } from '@/store/model';

export const message = createModel(createSlice('message', {}));
