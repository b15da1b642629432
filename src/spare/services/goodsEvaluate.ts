/*
 * Gathers the calls about evaluations of goods. list is the very function of goodsService, while
 * mine reads a path of its own.
 */
import { type GoodsEvaluationRecord, goodsService } from '@/services/goods';
import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

export const goodsEvaluateService = {
  list: goodsService.evaluateList,
  mine: get<PagingQuery, PagedList<GoodsEvaluationRecord>>('/server/goodsEvaluate/list'),
  add: post('/server/goodsEvaluate/add'),
  append: post('/server/goodsEvaluate/append'),
  info: get<{ id: number }, GoodsEvaluationRecord>('/server/goodsEvaluate/detail'),
  isEvaluated: get('/server/goodsEvaluate/isEvaluated'),
};
