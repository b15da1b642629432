import { createModel, createSlice } from '@/store/model';

export const search = createModel(createSlice('search', {}));
