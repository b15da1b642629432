/*
 * Holds the record of a withdrawal in one field, filled by the info call of withdrawalService.
 */
import { type WithdrawalRecord, withdrawalService } from '@/services/withdrawal';
import { emptyInfo } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

const slice = createSlice('withdrawal', { info: emptyInfo<WithdrawalRecord>() });

export const withdrawal = createModel(slice, plainEffects(withdrawalService, 'info'));
