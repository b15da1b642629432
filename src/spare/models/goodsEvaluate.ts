/*
 * Reads and writes goods reviews through plain effects. The list of all reviews starts as an empty
 * list, whereas mine starts as an empty reply, so its readers cannot count on a list being there.
 */
import type { GoodsEvaluationRecord } from '@/services/goods';
import { goodsEvaluateService } from '@/spare/services/goodsEvaluate';
import { emptyInfo, emptyList, emptyReply, type PagedList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const goodsEvaluate = createModel(
  createSlice('goodsEvaluate', {
    list: emptyList<GoodsEvaluationRecord>(),
    mine: emptyReply<PagedList<GoodsEvaluationRecord>>(),
    add: emptyReply(),
    append: emptyReply(),
    info: emptyInfo<GoodsEvaluationRecord>(),
    isEvaluated: emptyReply(),
  }),
  plainEffects(goodsEvaluateService, 'list', 'mine', 'add', 'append', 'info', 'isEvaluated'),
);
