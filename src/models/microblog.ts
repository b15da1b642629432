import { createModel, createSlice } from '@/store/model';

export const microblog = createModel(createSlice('microblog', {}));
