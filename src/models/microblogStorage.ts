import { createModel, createSlice } from '@/store/model';

export const microblogStorage = createModel(createSlice('microblogStorage', {}));
