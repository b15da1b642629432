/*
 * Loads everything a goods detail page shows and collects it in one bundle. The SKU list comes
 * first, because its default SKU decides whether the goods is read as a flash sale or as plain
 * goods; brand goods, savings, evaluations and body are then loaded side by side. The steps write
 * into the same bundle object, so whatever arrived before a failure still reaches the caller. The
 * simpler requests are plain effects that keep their replies in the store.
 */
import { cardService } from '@/services/card';
import { type GoodsEvaluationRecord, type GoodsList, goodsService, type SkuList } from '@/services/goods';
import type { GoodsBrand, GoodsRecord, SkuRecord } from '@/services/goodsRecords';
import type { PageModule } from '@/services/pageRecords';
import { type SeckillRecord, seckillService } from '@/services/seckill';
import { emptyInfo, emptyList, type Held, type PagedList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { Arr } from '@/utils/arr';
import { Goods } from './shared/goodsRules';

/** Stands for a reply that was not asked for or not kept. */
type NoReply = { code: null; result?: undefined };

/** All that a goods detail shows. Two of the keys lack an "s" wherever they are read. */
export interface GoodsDetailBundle {
  skuListReponse: ApiResponse<SkuList> | NoReply;
  goodsReponse: ApiResponse<GoodsRecord | SeckillRecord> | NoReply;
  brandListResponse: ApiResponse<GoodsList> | NoReply;
  evaluateListResponse: ApiResponse<PagedList<GoodsEvaluationRecord>> | NoReply;
  goodsBody: PageModule[];
  /** The most that the signed-in member can save, in yuan. */
  maxDiscountPrice: number;
  /** The part of it that is paid with coins, as far as the goods allows it. */
  coinDiscount: number;
}

const slice = createSlice('goods', {
  list: emptyList<GoodsRecord>(),
  info: emptyInfo<GoodsRecord>(),
  brandList: emptyList<GoodsBrand>(),
  evaluateList: emptyList<GoodsEvaluationRecord>(),
  similarGoods: emptyList<GoodsRecord>(),
  brandInfo: emptyInfo<GoodsBrand>(),
  skuList: { result: { sku: [] } } as Held<SkuList>,
  infoBiz: {},
  memberCardDiscount: {},
});

type Ops = EffectOps<typeof slice>;

interface Asked {
  id: number;
  /** Shows the goods itself while what belongs to it is on its way. */
  onGoods?: (bundle: GoodsDetailBundle) => void;
}

/**
 * Points are divided by this to get yuan: 25 points are worth 2.5.
 */
const COINS_A_YUAN = 10;

const loadGoods = (
  id: number,
  sku: SkuRecord | undefined,
): Promise<ApiResponse<GoodsRecord | SeckillRecord>> => {
  // Without a SKU, a marketing activity or a sale id this is falsy, and the plain goods is read.
  const seckill_id = sku && Goods.isMarketingActivity(sku) && sku.market_extra?.seckill_id;
  return seckill_id
    ? seckillService.info({ seckill_id })
    : goodsService.info({ id, extends: ['points_mall'] });
};

/**
 * Adds the card's discount to the value of the coins: 46.8 and 2.5 give 49.3. Without a card, or
 * when the card cannot be loaded, the coins alone count; when there is a card but its discount
 * cannot be loaded, the result is 0.
 */
async function maxDiscount(goodsId: number, coinDiscount: number): Promise<number> {
  const card = await cardService.myCard();
  if (!succeeded(card) || !card.result) return coinDiscount;
  const discount = await goodsService.memberCardDiscount({
    id: goodsId,
    member_card_id: card.result.member_card_id,
  });
  return succeeded(discount) ? Number(discount.result.price) + coinDiscount : 0;
}

/**
 * Fills the bundle in place and may throw on a reply of unexpected shape; infoBiz catches that.
 */
async function fill(bundle: GoodsDetailBundle, { id, onGoods }: Asked, { put, select }: Ops): Promise<void> {
  const skus = await goodsService.skuList({ id });
  bundle.skuListReponse = skus;
  // Nothing else can be chosen without the SKUs. The replies not asked for keep code null.
  if (!succeeded(skus)) return;
  bundle.goodsReponse = await loadGoods(id, Goods.getDefaultSku(skus.result.sku).item);
  if (!succeeded(bundle.goodsReponse)) return;
  const goods = bundle.goodsReponse.result;
  // A shallow copy, so that fields set on the bundle later do not change what the receiver already
  // holds.
  onGoods?.({ ...bundle });

  // Each of these sets its own fields of the bundle, so they can run at the same time and finish
  // in any order.
  const rest = [
    async () => {
      // Goods without a brand leave the brand reply at code null.
      if (!goods.brand?.id) return;
      bundle.brandListResponse = await goodsService.list({ brand_ids: [goods.brand.id], rows: 6 });
    },
    async () => {
      const { login, hasMemberCard } = select(state => state.user);
      if (!login) return;
      // An undefined hasMemberCard is taken as a sign that the assets have not been loaded. The
      // load has to be awaited, and the points selected only after it, or they would count as 0.
      if (hasMemberCard === undefined) await put.resolve({ type: 'user/assetsInfo' });
      const points = Number(select(state => state.user.assetsInfo.points)) || 0;
      const coins = points / COINS_A_YUAN;
      bundle.maxDiscountPrice = await maxDiscount(goods.id, coins);
      // Keeps the coin part within the whole: with 2.5 in coins and 49.3 in all it is 2.5, but
      // when the whole is 0 because the discount is unknown, it is 0 too.
      bundle.coinDiscount = Math.min(coins, bundle.maxDiscountPrice);
    },
    async () => {
      bundle.evaluateListResponse = await goodsService.evaluateList({ goods_id: goods.id, rows: 3 });
    },
    async () => {
      // Success is not checked: a reply without a result just gives no header or footer around the
      // goods' own body.
      const around = (await goodsService.bodyInfo({ id })).result;
      bundle.goodsBody = Arr.mergeAll([around?.header, goods.body2, around?.footer]);
    },
  ];
  // Waits for all of them even if one throws, where Promise.all would let the callback run before
  // the others had finished.
  await Promise.allSettled(rest.map(load => load()));
}

export const goods = createModel(slice, {
  ...plainEffects(
    goodsService,
    'list',
    'info',
    'brandList',
    'evaluateList',
    'similarGoods',
    'brandInfo',
    'skuList',
  ),

  /** Loads a goods detail in one run and calls back once, with as much of it as could be loaded. */
  async infoBiz({ payload, callback }: EffectAction<Asked, GoodsDetailBundle>, ops: Ops) {
    // Made anew for each run, with null codes and zeros standing for whatever does not arrive.
    const bundle: GoodsDetailBundle = {
      skuListReponse: { code: null },
      goodsReponse: { code: null },
      brandListResponse: { code: null },
      evaluateListResponse: { code: null },
      goodsBody: [],
      maxDiscountPrice: 0,
      coinDiscount: 0,
    };
    // An error is dropped here so that the caller still gets its one callback, with the parts
    // filled so far.
    await fill(bundle, payload, ops).catch(() => undefined);
    callback?.(bundle);
  },
});
