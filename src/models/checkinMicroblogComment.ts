import { createModel, createSlice } from '@/store/model';

export const checkinMicroblogComment = createModel(createSlice('checkinMicroblogComment', {}));
