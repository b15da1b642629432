/*
 * Holds the reply of the inviteCustomer call, which starts as an empty result.
 */
import { promoteService } from '@/services/distribution';
import { emptyResult } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

const slice = createSlice('promote', { inviteCustomer: emptyResult() });

export const promote = createModel(slice, plainEffects(promoteService, 'inviteCustomer'));
