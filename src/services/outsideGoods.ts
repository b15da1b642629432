import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { LinkedNote } from './article';
import type { Amount } from './goodsRecords';

/** A goods that the studio sells in an online shop outside of this app. */
export interface OutsideGoodsRecord {
  id: number;
  title: string;
  img: string;
  price: Amount;
  /** Its page in that shop. */
  url: string;
  is_favorit?: number;
  microblog?: LinkedNote | null;
}

export const outsideGoodsService = {
  list: get<PagingQuery, PagedList<OutsideGoodsRecord>>('/server/weidianGoods/list'),
  info: get<{ id: number }, OutsideGoodsRecord>('/server/weidianGoods/info'),
};
