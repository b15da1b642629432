import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { GoodsRecord } from './goodsRecords';

export const goodsCollectService = {
  list: get<PagingQuery, PagedList<GoodsRecord>>('/server/goodsCollect/mine'),
  add: post<{ goods_ids: number[] }>('/server/goodsCollect/add'),
  del: post<{ goods_id: number }>('/server/goodsCollect/del'),
  state: get<{ goods_id: number }, { state: number | boolean }>('/server/goodsCollect/state'),
};
