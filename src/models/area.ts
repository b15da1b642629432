import { createModel, createSlice } from '@/store/model';

export const area = createModel(createSlice('area', {}));
