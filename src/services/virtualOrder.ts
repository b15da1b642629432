import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

/** What kind of content is meant, and which. */
export interface ContentRelation {
  relation_type: number;
  relation_id: number;
}

export interface ContentOrder extends ContentRelation {
  id: number;
  /** Unix seconds. */
  create_time: number;
  /** What was bought. */
  relation?: { title: string; img: string } | null;
  [field: string]: unknown;
}

export const virtualOrderService = {
  list: get<PagingQuery, PagedList<ContentOrder>>('/server/virtualOrder/list'),
  info: get('/server/virtualOrder/info'),
  /** Buys content with points. */
  create: post<ContentRelation & { pay_password: string }>('/server/virtualOrder/create'),
  purchased: post<object, { list?: ContentRelation[] }>('/server/virtualOrder/purchased'),
  alipayCreate: post<ContentRelation, { pay_sn: string }>('/server/virtualOrder/alipayCreate'),
};
