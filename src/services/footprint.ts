import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { GoodsRecord } from './goodsRecords';

export const footprintService = {
  /** What the member has looked at, the latest first. */
  goodsList: get<PagingQuery, PagedList<GoodsRecord>>('/server/footprint/goodsList'),
};
