import type { PagedList, PagingQuery } from '@/store/held';
import { get, postWhole } from '@/utils/service';
import type { Amount, GoodsBrand, GoodsRecord, SkuRecord, SpecRecord } from './goodsRecords';
import type { PageModule } from './pageRecords';

export interface SkuList {
  sku: SkuRecord[];
  spec_list: SpecRecord[];
}

export interface BrandRecord extends GoodsBrand {
  /** One line under the name. */
  desc?: string;
  content?: string;
}

/** Times are unix seconds. */
export interface GoodsEvaluationRecord {
  id: number;
  avatar: string | null;
  nickname: string;
  create_time: number;
  /** Stars, up to 5. */
  score: number;
  content: string;
  images: string[];
  reply_content?: string;
  reply_time?: number;
  /** A later review by the same buyer, and the shop's reply to it. */
  additional_content?: string;
  additional_images?: string[];
  additional_time?: number;
  reply_content2?: string;
  reply_time2?: number;
}

export interface GoodsListQuery extends PagingQuery {
  keywords?: string;
  /** 1 and 2 by price up and down, 3 by sales, 7 newest first, 11 by the number of evaluations. */
  sort_type?: number | null;
  brand_ids?: number[];
  category_ids?: number[];
}

export type GoodsList = PagedList<GoodsRecord>;

export const goodsService = {
  list: get<GoodsListQuery, GoodsList>('/server/goods/list'),
  /** The same for a list that is searched and filtered: it wants also the filters that are not set. */
  search: postWhole<GoodsListQuery, GoodsList>('/server/goods/list'),
  info: get<{ id: number; extends?: string[] }, GoodsRecord>('/server/goods/info'),
  brandList: get<PagingQuery, PagedList<GoodsBrand>>('/server/goods/brandList'),
  evaluateList: get<PagingQuery & { goods_id: number }, PagedList<GoodsEvaluationRecord>>(
    '/server/goods/evaluateList',
  ),
  similarGoods: get<PagingQuery & { goods_id: number }, GoodsList>('/server/goods/similarGoods'),
  brandInfo: get<{ id: number }, BrandRecord>('/server/goods/brandInfo'),
  likeGoods: get<PagingQuery, GoodsList>('/server/goods/likeGoods'),
  skuList: get<{ id: number }, SkuList>('/server/goods/skuList'),
  /** The blocks that the shop puts above and below every goods' own body. */
  bodyInfo: get<{ id: number }, { header?: PageModule[]; footer?: PageModule[] }>('/server/goods/bodyInfo'),
  memberCardDiscount: get<{ id: number; member_card_id: number }, { price: Amount }>(
    '/server/goods/memberCardDiscount',
  ),
};
