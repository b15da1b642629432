/*
 * Lists the collected goods, adds and removes them, and looks up whether one is collected. Screens
 * can use changeState, which picks add or del and hands the callback on. The state effect is
 * wrapped, because it is a mere lookup whose failure must not reach the caller.
 */
import { goodsCollectService } from '@/services/goodsCollect';
import type { GoodsRecord } from '@/services/goodsRecords';
import { emptyList, emptyReply, type Held } from '@/store/held';
import { createModel, createSlice, plainEffect, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import type { ApiResponse } from '@/utils/apiResponse';

type Collected = { state: number | boolean };

const slice = createSlice('goodsCollect', {
  list: emptyList<GoodsRecord>(),
  add: emptyReply(),
  del: emptyReply(),
  state: { result: { state: 0 } } as Held<Collected>,
});

type Ops = EffectOps<typeof slice>;

/**
 * Named apart from the state effect below, which calls it.
 */
const readState = plainEffect(goodsCollectService.state, 'state');

export const goodsCollect = createModel(slice, {
  ...plainEffects(goodsCollectService, 'list', 'add', 'del'),

  /** Collects the goods, or removes the first of them when it is collected. */
  async changeState(
    {
      payload: { is_collect, goods_ids },
      callback,
    }: EffectAction<{ is_collect: number | boolean | undefined; goods_ids: number[] }, ApiResponse>,
    { put }: Ops,
  ): Promise<void> {
    // With goods_ids [7, 8], a collected item sends del for 7 alone; one not yet collected sends
    // add for both.
    const [goods_id] = goods_ids;
    if (is_collect && goods_id !== undefined) {
      put({ type: 'goodsCollect/del', payload: { goods_id }, callback });
    } else {
      put({ type: 'goodsCollect/add', payload: { goods_ids }, callback });
    }
  },

  async state(
    action: EffectAction<{ goods_id: number }, ApiResponse<Collected>>,
    ops: EffectOps,
  ): Promise<void> {
    // A throw, also one from the callback, ends here, so the dispatch still resolves.
    await readState(action, ops).catch(() => undefined);
  },
});
