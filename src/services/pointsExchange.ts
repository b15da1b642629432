import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { ActivityOrderRequest, OrderAmounts, OrderPayment } from './buy';
import type { Amount, GoodsRecord, SkuRecord, SpecRecord } from './goodsRecords';
import { getOffer } from './offer';

export interface PointsExchangeActivity {
  id: number;
  /** 0: no longer valid. */
  is_show: number;
  share_img?: string;
  share_title?: string;
}

/** What one SKU costs in the offer. */
export interface PointsExchangeGoodsRecord {
  id: number;
  points_exchange_id: number;
  goods_id: number;
  goods_sku_id: number;
  /** The worth of one unit in coins. */
  worth_points: number;
  /** The percentage of it that is paid in coins. */
  exchange_ratio: Amount;
  /** Units a member may take; 0 for no limit. */
  each_limit: number;
  /** May arrive as text. */
  points_exchange_stock: number | string;
  points_exchange_sale_num: number;
  /** The cards that entitle to it; empty for everybody. */
  member_card_ids?: number[] | null;
  can_buy_num?: number;
  create_time?: number;
}

export interface PointsExchangeRecord extends GoodsRecord {
  spec_list: SpecRecord[];
  skus: SkuRecord[];
  sku_list: SkuRecord[];
  points_exchange: PointsExchangeActivity;
  points_exchange_goods: PointsExchangeGoodsRecord[];
}

export interface PointsExchangeListRow {
  points_exchange_id: number;
  title: string;
  img: string;
  /** In coins and cash. */
  points?: number;
  balance?: Amount;
  extend?: GoodsRecord['extend'];
  sku_list: (SkuRecord & { points_exchange_goods: PointsExchangeGoodsRecord })[];
}

export interface PointsExchangeCalculation extends OrderAmounts {
  /** The part to be paid in cash. */
  exchange_pay_amount: Amount;
  exchange_use_amount: Amount;
  exchange_use_points: number;
}

type ExchangeRequest = ActivityOrderRequest & { points_exchange_id: number };

export const pointsExchangeService = {
  list: get<PagingQuery, PagedList<PointsExchangeListRow>>('/server/pointsExchange/list'),
  info: getOffer<{ points_exchange_id: number }, PointsExchangeRecord>(
    '/server/pointsExchange/info',
    'points_exchange',
    ['spec_list', 'skus', 'sku_list', 'points_exchange_goods'],
  ),
  skuInfo: get('/server/pointsExchange/skuInfo'),
  calculate: post<ExchangeRequest, PointsExchangeCalculation>('/server/pointsExchange/calculate'),
  create: post<ExchangeRequest, OrderPayment>('/server/pointsExchange/create'),
  /** How many of the SKU the member has taken in this offer. */
  buyNum: get<{ points_exchange_id: number; goods_sku_id: number }, { buy_num: number }>(
    '/server/pointsExchange/buyNum',
  ),
};
