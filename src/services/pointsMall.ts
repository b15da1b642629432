import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { GoodsRecord } from './goodsRecords';
import type { PageRecord } from './pageRecords';

/** Goods that coins may partly pay. The server writes this area in lower case, the mall's own with a capital. */
export const pointsGoodsService = {
  list: get<PagingQuery, PagedList<GoodsRecord>>('/server/pointsmall/goodsList'),
};

export const pointsMallService = {
  pagePortal: get<object, PageRecord>('/server/pointsMall/pagePortal'),
  /** The page with the rules of points; its `id` is 0 when there is none. */
  pageRule: get<object, { id: number }>('/server/pointsMall/pageRule'),
  stateList: get('/server/pointsMall/stateList'),
};
