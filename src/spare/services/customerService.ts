/*
 * Binds the customer service paths to GET calls. The three lists take a paging query and answer
 * with a page, while isService answers with a state number.
 */
import type { GoodsRecord } from '@/services/goodsRecords';
import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';

export const customerServiceService = {
  goodsList: get<PagingQuery, PagedList<GoodsRecord>>('/server/customerService/goodsList'),
  footprint: get<PagingQuery, PagedList<GoodsRecord>>('/server/customerService/footprint'),
  list: get<PagingQuery, PagedList<unknown>>('/server/customerService/list'),
  isService: get<object, { state: number }>('/server/customerService/isService'),
  userInfo: get('/server/customerService/userInfo'),
};
