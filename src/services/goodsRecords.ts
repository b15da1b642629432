import type { PageModule } from './pageRecords';

/** An amount as the server sends it: a number or a decimal text such as "0.00". */
export type Amount = number | string;

/** The marketing types of goods, SKUs, orders and their lines. */
export const GOODS_TYPES = {
  ORDINARY: 0,
  GROUP: 1,
  SECKILL: 2,
  GIFT: 3,
  POINTS_EXCHANGE: 4,
} as const;

export interface GoodsTag {
  title: string;
  background_color: string;
  font_color: string;
  border_color: string;
}

export interface GoodsPointsMall {
  /** 1: points may pay part of the price. */
  state: number;
  /** Percentage of the price that points may pay. */
  exchange_ratio: Amount;
  /** Percentage of the price returned as points. */
  reward_ratio?: Amount;
}

export interface GoodsExtend {
  /** 1: sent directly from abroad. */
  is_overseas?: number;
  points_exchange_ratio?: Amount;
  /** 1: in a flash sale that is shown, at `seckill_price`. */
  seckill_is_show?: number;
  seckill_price?: Amount;
}

export interface GoodsBrand {
  id: number;
  title: string;
  logo?: string;
}

/** A goods; the rows of goods lists carry only some of the optional fields. */
export interface GoodsRecord {
  id: number;
  title: string;
  img: string;
  price: Amount;
  line_price?: Amount;
  images?: string[];
  /** Above 0 when there is a video. */
  media_id?: number;
  media?: { url: string };
  stock?: number;
  sale_num?: number;
  base_sale_num?: number;
  /** 1: on sale. */
  is_on_sale?: number;
  /** 2: sold by weight. */
  pay_type?: number;
  tags?: GoodsTag[];
  points_mall?: GoodsPointsMall;
  extend?: GoodsExtend;
  brand?: GoodsBrand | null;
  body2?: PageModule[];
  spec_list?: SpecRecord[];
}

/** A spec value of a SKU or goods line; `id` 0 stands for goods without specs. */
export interface SpecEntry {
  id: number;
  name: string;
  value_name: string;
}

export interface SpecRecord {
  id: number;
  name: string;
  value_list: { id: number; name: string }[];
}

export interface SkuMarketExtra {
  seckill_id: number;
  seckill_price: Amount;
  seckill_stock: number;
  seckill_sale_num: number;
}

export interface SkuRecord {
  /** What requests call `goods_sku_id`. */
  id: number;
  goods_id: number;
  spec: SpecEntry[];
  /** JSON text of the ids of its spec values in ascending order. */
  spec_value_sign: string;
  /** JSON text of the ids of its specs. */
  spec_sign?: string;
  price: Amount;
  line_price?: Amount;
  stock: number;
  sale_num: number;
  img?: string;
  /** In kilograms. */
  weight?: Amount;
  pay_type?: number;
  /** One of `GOODS_TYPES`. */
  marketing_activity: number;
  /** On flash-sale SKUs. */
  market_extra?: SkuMarketExtra;
}
