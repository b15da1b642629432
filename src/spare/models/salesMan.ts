/*
 * Holds the record of a salesman and derives from it the flag isSalesMan. The plain effects store
 * their replies alone, while info is written out because one reply fills two fields.
 */
import { type SalesManInfo, salesManService } from '@/services/distribution';
import { emptyResult, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import type { ApiResponse } from '@/utils/apiResponse';

const slice = createSlice('salesMan', {
  info: emptyResult<SalesManInfo>(),
  isSalesMan: false,
  inviter: emptyResult(),
  add: undefined as Held<unknown> | undefined,
});

export const salesMan = createModel(slice, {
  ...plainEffects(salesManService, 'add', 'inviter'),

  async info(
    { payload, callback }: EffectAction<object | undefined, ApiResponse<SalesManInfo>>,
    { put }: EffectOps<typeof slice>,
  ): Promise<void> {
    const reply = await salesManService.info(payload);
    put({ type: '_info', payload: reply });
    // A record with id 7 gives true; a missing result, info or id counts as 0 and gives false.
    put({ type: '_isSalesMan', payload: (reply.result?.info?.id ?? 0) > 0 });
    // Called last, so the callback finds both fields already written.
    callback?.(reply);
  },
});
