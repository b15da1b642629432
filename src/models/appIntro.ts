import { createModel, createSlice } from '@/store/model';

export const appIntro = createModel(createSlice('appIntro', {}));
