/*
 * Keeps the replies for `create` and `config`, with both effects built by `plainEffects` from the
 * withdrawal service.
 */
import { assetsWithdrawalService } from '@/services/wallet';
import { emptyReply } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

const slice = createSlice('assetsWithdrawal', { create: emptyReply(), config: emptyReply() });

export const assetsWithdrawal = createModel(slice, plainEffects(assetsWithdrawalService, 'create', 'config'));
