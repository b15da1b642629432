/*
 * Binds the read-only server calls of customer service. Two of its paged lists hold goods records,
 * while the rows of `list` are typed as unknown and must be narrowed before use.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { GoodsRecord } from './goodsRecords';

export const customerServiceService = {
  goodsList: get<PagingQuery, PagedList<GoodsRecord>>('/server/customerService/goodsList'),
  footprint: get<PagingQuery, PagedList<GoodsRecord>>('/server/customerService/footprint'),
  list: get<PagingQuery, PagedList<unknown>>('/server/customerService/list'),
  isService: get<object, { state: number }>('/server/customerService/isService'),
  userInfo: get('/server/customerService/userInfo'),
};
