import { createModel, createSlice } from '@/store/model';

export const microblogComment = createModel(createSlice('microblogComment', {}));
