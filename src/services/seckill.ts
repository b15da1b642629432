/*
 * Describes flash sales and the calls that list, show, price and order them. `info` brings the
 * goods together with the sale and its rows per SKU; a row belongs to the SKU named by its
 * `goods_sku_id`. `calculate` and `create` take the same request, so what was priced can be
 * ordered unchanged.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { ActivityOrderRequest, OrderAmounts, OrderPayment } from './buy';
import type { Amount, GoodsRecord, GoodsTag, SkuRecord, SpecRecord } from './goodsRecords';
import { getOffer } from './offer';

/** Times are unix seconds. */
export interface SeckillActivity {
  id: number;
  tag?: string;
  start_time: number;
  end_time: number;
  /** 0: switched off, which counts as ended. */
  is_show: number;
  /** Units a member may buy; 0 for no limit. */
  each_limit: number;
  share_img?: string;
  share_title?: string;
}

/** What one SKU costs in the sale. */
export interface SeckillGoodsRecord {
  id: number;
  seckill_id: number;
  goods_id: number;
  goods_sku_id: number;
  seckill_price: Amount;
  seckill_stock: number;
  create_time?: number;
}

/** The goods with the sale that it is in. */
export interface SeckillRecord extends GoodsRecord {
  spec_list: SpecRecord[];
  skus: SkuRecord[];
  seckill: SeckillActivity;
  /**
   * `info` names this list, `skus` and `spec_list` to `getOffer`, which puts [] where the reply
   * has null or nothing.
   */
  seckill_goods: SeckillGoodsRecord[];
}

/**
 * Carries price, stock and times flat under `seckill_` names, where `SeckillRecord` keeps them in
 * `seckill` and `seckill_goods`.
 */
export interface SeckillListItem {
  id: number;
  seckill_id: number;
  title: string;
  img: string;
  seckill_img?: string;
  price: Amount;
  seckill_price: Amount;
  seckill_stock: number;
  seckill_sale_num: number;
  seckill_start_time: number;
  seckill_end_time: number;
  extend?: GoodsRecord['extend'];
  tags?: GoodsTag[];
}

export interface SeckillCalculation extends OrderAmounts {
  goods_amount: Amount;
  goods_seckill_amount: Amount;
}

type SeckillOrderRequest = ActivityOrderRequest & { seckill_id: number };

/**
 * A reply to `info` whose `seckill` is null becomes a failure, so a successful one has its sale.
 */
export const seckillService = {
  list: get<PagingQuery, PagedList<SeckillListItem>>('/server/seckill/list'),
  info: getOffer<{ seckill_id: number; hour?: number | null }, SeckillRecord>(
    '/server/seckill/info',
    'seckill',
    ['spec_list', 'skus', 'seckill_goods'],
  ),
  skuInfo: get('/server/seckill/skuInfo'),
  calculate: post<SeckillOrderRequest, SeckillCalculation>('/server/seckillbuy/calculate'),
  create: post<SeckillOrderRequest, OrderPayment>('/server/seckillbuy/create'),
};
