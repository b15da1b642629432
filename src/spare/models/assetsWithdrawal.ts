/*
 * Reads the withdrawal settings with a plain effect, while create, which asks for money to be paid
 * out, goes through moneyEffect instead.
 */
import { assetsWithdrawalService } from '@/services/wallet';
import { emptyReply } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import { moneyEffect } from './shared/moneyEffect';

const slice = createSlice('assetsWithdrawal', { create: emptyReply(), config: emptyReply() });

export const assetsWithdrawal = createModel(slice, {
  ...plainEffects(assetsWithdrawalService, 'config'),
  create: moneyEffect(assetsWithdrawalService.create, 'create'),
});
