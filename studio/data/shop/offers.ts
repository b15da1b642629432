import { Refusal, type Studio } from '../../studio.ts';
import { DAY, HOUR, now } from '../clock.ts';
import { type Goods, goodsRow, type Sku, shopGoods, skuRecord } from './goods.ts';
import { COINS_A_YUAN, money, round, type Shelf } from './values.ts';

interface OfferShelf extends Shelf {
  id: number;
  sku: Sku;
}

export interface Sale {
  id: number;
  goods: Goods;
  tag: string;
  start: number;
  end: number;
  each_limit: number;
  shelves: (OfferShelf & { price: number })[];
}

export interface Exchange {
  id: number;
  goods: Goods;
  /** Percentage of the worth that is paid in coins. */
  ratio: number;
  each_limit: number;
  /** The membership cards that entitle to it; none for everybody. */
  cards: number[];
  shelves: (OfferShelf & { worth: number })[];
}

/** Goods, share of the price, start and end in hours from now, limit a member, units of each SKU. */
const SALES: [number, number, number, number, number, number][] = [
  [7, 0.7, -DAY / HOUR, 72, 2, 15],
  [13, 0.6, -2, 30, 5, 60],
  [22, 0.75, -5, 20, 0, 8],
  [20, 0.8, 26, 50, 1, 20],
  [11, 0.5, -80, -8, 2, 3],
];

/** Goods, ratio, limit a member, cards. */
const EXCHANGES: [number, number, number, number[]][] = [
  [17, 100, 0, []],
  [18, 100, 5, []],
  [16, 50, 2, []],
  [26, 100, 1, [1, 4]],
  [27, 30, 0, []],
];

function findGoods(studio: Studio, id: number): Goods {
  const goods = studio.use(shopGoods).find(id);
  if (!goods) throw new Error(`the shop has no goods ${id}`);
  return goods;
}

/** Flash sales: some SKUs of a goods, cheaper for a while and from a stock of their own. */
export const sales = (studio: Studio) => {
  const opened = now();
  const all = SALES.map(([goodsId, share, from, to, each_limit, stock], index): Sale => {
    const goods = findGoods(studio, goodsId);
    return {
      id: index + 1,
      goods,
      tag: '限时秒杀',
      start: opened + from * HOUR,
      end: opened + to * HOUR,
      each_limit,
      shelves: goods.skus.map((sku, n) => ({
        id: (index + 1) * 100 + n,
        sku,
        price: round(sku.price * share),
        stock,
        sold: 3 + n,
      })),
    };
  });
  return {
    all,
    find(id: unknown): Sale {
      const sale = all.find(one => one.id === Number(id));
      if (!sale) throw new Refusal(1, '秒杀活动不存在');
      return sale;
    },
    /** The sale that a goods is in or about to be in. */
    of: (goods: Goods) => all.find(sale => sale.goods === goods && sale.end > now()),
  };
};

/** A goods row and a SKU as they stand while a flash sale is on. */
export const offeredRow = (studio: Studio) => (goods: Goods) => {
  const row = goodsRow(goods);
  const sale = studio.use(sales).of(goods);
  if (!sale) return row;
  const seckill_price = money(sale.shelves[0]?.price ?? 0);
  return { ...row, extend: { ...row.extend, seckill_is_show: 1, seckill_price } };
};

export const offeredSku = (studio: Studio) => (sku: Sku) => {
  const sale = studio.use(sales).of(sku.goods);
  const shelf = sale?.shelves.find(one => one.sku === sku);
  if (!sale || !shelf) return skuRecord(sku);
  return {
    ...skuRecord(sku),
    marketing_activity: 2,
    market_extra: {
      seckill_id: sale.id,
      seckill_price: money(shelf.price),
      seckill_stock: shelf.stock,
      seckill_sale_num: shelf.sold,
    },
  };
};

/** Goods that members exchange for coins, partly or wholly. */
export const exchanges = (studio: Studio) => {
  const all = EXCHANGES.map(([goodsId, ratio, each_limit, cards], index): Exchange => {
    const goods = findGoods(studio, goodsId);
    return {
      id: index + 1,
      goods,
      ratio,
      each_limit,
      cards,
      shelves: goods.skus.map((sku, n) => ({
        id: (index + 1) * 100 + n,
        sku,
        worth: Math.round(sku.price * COINS_A_YUAN),
        stock: 20 + n,
        sold: 6,
      })),
    };
  });
  return {
    all,
    find(id: unknown): Exchange {
      const exchange = all.find(one => one.id === Number(id));
      if (!exchange) throw new Refusal(1, '兑换活动不存在');
      return exchange;
    },
  };
};
