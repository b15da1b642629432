import { createModel, createSlice } from '@/store/model';

export const assetsWithdrawal = createModel(createSlice('assetsWithdrawal', {}));
