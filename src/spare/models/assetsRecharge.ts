/*
 * Creates recharge orders through the wallet service and keeps the last reply, which starts out
 * empty, under create.
 */
import { assetsRechargeService, type RechargeOrder } from '@/services/wallet';
import { emptyReply } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

const slice = createSlice('assetsRecharge', { create: emptyReply<RechargeOrder>() });

export const assetsRecharge = createModel(slice, plainEffects(assetsRechargeService, 'create'));
