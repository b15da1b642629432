import { Refusal, type Studio } from '../../studio.ts';
import { DAY, HOUR, now } from '../clock.ts';
import { type Goods, goodsRow, type Sku, shopGoods, skuRecord } from './goods.ts';
import { COINS_A_YUAN, money, round, type Shelf } from './values.ts';

interface Offer {
  id: number;
  goods: Goods;
  each_limit: number;
  /** The studio has switched it off. */
  off: boolean;
}

interface OfferShelf extends Shelf {
  id: number;
  sku: Sku;
}

export interface Sale extends Offer {
  tag: string;
  start: number;
  end: number;
  shelves: (OfferShelf & { price: number })[];
}

export interface Exchange extends Offer {
  /** Percentage of the worth that is paid in coins. */
  ratio: number;
  /** The membership cards that entitle to it; none for everybody. */
  cards: number[];
  shelves: (OfferShelf & { worth: number })[];
}

/** Goods, share of the price, start and end in hours from now, limit a member, units of each SKU, switched off. */
const SALES: [number, number, number, number, number, number, true?][] = [
  [7, 0.7, -DAY / HOUR, 72, 2, 15],
  [13, 0.6, -2, 30, 5, 60],
  [22, 0.75, -5, 20, 0, 8],
  [20, 0.8, 26, 50, 1, 20],
  [11, 0.5, -80, -8, 2, 3],
  [9, 0.5, -3, 60, 2, 10, true],
];

/** Goods, ratio, limit a member, cards, units of the first SKU, switched off. */
const EXCHANGES: [number, number, number, number[], number?, true?][] = [
  [17, 100, 0, []],
  [18, 100, 5, []],
  [16, 50, 2, []],
  [26, 100, 1, [1, 4]],
  [27, 30, 0, []],
  [14, 100, 0, [], 0],
  [22, 100, 0, [], 20, true],
];

function findGoods(studio: Studio, id: number): Goods {
  const goods = studio.use(shopGoods).find(id);
  if (!goods) throw new Error(`the shop has no goods ${id}`);
  return goods;
}

/** Flash sales: some SKUs of a goods, cheaper for a while and from a stock of their own. */
export const sales = (studio: Studio) => {
  const opened = now();
  const all = SALES.map(([goodsId, share, from, to, each_limit, stock, off = false], index): Sale => {
    const goods = findGoods(studio, goodsId);
    return {
      id: index + 1,
      goods,
      tag: '限时秒杀',
      start: opened + from * HOUR,
      end: opened + to * HOUR,
      each_limit,
      off,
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
    of: (goods: Goods) => all.find(sale => sale.goods === goods && !sale.off && sale.end > now()),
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

/** What one unit takes: coins, and the rest of its price in whole fen. */
export const coinsOf = ({ ratio }: Exchange, { worth }: { worth: number }) =>
  Math.round((worth * ratio) / 100);
export const cashOf = ({ ratio }: Exchange, sku: Sku) =>
  Math.floor(Number((sku.price * (100 - ratio)).toFixed(4))) / 100;

/** Goods that members exchange for coins, partly or wholly. */
export const exchanges = (studio: Studio) => {
  const all = EXCHANGES.map(
    ([goodsId, ratio, each_limit, cards, stock = 20, off = false], index): Exchange => {
      const goods = findGoods(studio, goodsId);
      return {
        id: index + 1,
        goods,
        ratio,
        each_limit,
        cards,
        off,
        shelves: goods.skus.map((sku, n) => ({
          id: (index + 1) * 100 + n,
          sku,
          worth: Math.round(sku.price * COINS_A_YUAN),
          stock: stock && stock + n,
          sold: 6,
        })),
      };
    },
  );
  return {
    all,
    find(id: unknown): Exchange {
      const exchange = all.find(one => one.id === Number(id));
      if (!exchange) throw new Refusal(1, '兑换活动不存在');
      return exchange;
    },
  };
};
