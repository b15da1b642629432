/*
 * Tells whether the user is a distributor and keeps the settings and goods search that go with it.
 * The distributorInfo effect is written out because one reply feeds two fields: the reply itself
 * and the flag isDistributor.
 */
import { type DistributorInfo, distributionService } from '@/services/distribution';
import { emptyInfo, emptyList, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

/**
 * Stands in until the first reply, so that screens can read info and its level without a check.
 */
const nobody: DistributorInfo = {
  info: {
    id: 0,
    user_id: 0,
    nickname: null,
    inviter_id: 0,
    state: 0,
    is_retreat: 0,
    level: 0,
    message: null,
    create_time: 0,
    level_info: { title: null },
  },
};

const slice = createSlice('distribution', {
  distributorInfo: { result: nobody } as Held<DistributorInfo>,
  configInfo: emptyInfo(),
  goodsSearch: emptyList<Record<string, unknown>>(),
  isDistributor: false,
});

export const distribution = createModel(slice, {
  ...plainEffects(distributionService, 'configInfo', 'goodsSearch'),

  async distributorInfo(
    { payload, callback }: EffectAction<object | undefined, ApiResponse<DistributorInfo>>,
    { put }: EffectOps<typeof slice>,
  ): Promise<void> {
    const reply = await distributionService.distributorInfo(payload);
    put({ type: '_distributorInfo', payload: reply });
    // The flag is only ever raised here: a later reply without a level, or a failed one, leaves it
    // true.
    if (succeeded(reply) && reply.result?.level_info) put({ type: '_isDistributor', payload: true });
    callback?.(reply);
  },
});
