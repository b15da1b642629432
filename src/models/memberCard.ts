import { createModel, createSlice } from '@/store/model';

export const memberCard = createModel(createSlice('memberCard', {}));
