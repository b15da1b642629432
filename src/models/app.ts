import { createModel, createSlice } from '@/store/model';

export const app = createModel(createSlice('app', { inited: false }));
