import type { GoodsDetailBundle } from '@/models/goods';
import { type FormattedSku, Goods } from '@/models/shared/goodsRules';
import type { GoodsEvaluationRecord, GoodsList } from '@/services/goods';
import type { GoodsRecord, SpecRecord } from '@/services/goodsRecords';
import type { PageRecord } from '@/services/pageRecords';
import type { SeckillActivity, SeckillGoodsRecord } from '@/services/seckill';
import type { PagedList } from '@/store/held';
import { type ApiResponse, failure, NO_REPLY, succeeded } from '@/utils/apiResponse';

/** A goods, with its flash sale when it is in one. */
type ShownGoods = GoodsRecord & { seckill?: SeckillActivity; seckill_goods?: SeckillGoodsRecord[] };

/** In yuan. */
export interface Saving {
  byCard: number;
  /** What the member's coins are worth; the goods may take fewer. */
  byCoins: number;
}

export interface GoodsView {
  goods: ShownGoods;
  skus: FormattedSku[];
  specs: SpecRecord[];
  page: Partial<PageRecord>;
  evaluations: PagedList<GoodsEvaluationRecord> | undefined;
  brandGoods: GoodsList | undefined;
  /** The most that the member can save on it; unknown for a guest. */
  saving: Saving | undefined;
}

type Reply<Result> = ApiResponse<Result> | { code: null; result?: undefined };

const resultOf = <Result>(reply: Reply<Result>): Result | undefined =>
  reply.code !== null && succeeded(reply) ? reply.result : undefined;

const refusalOf = (reply: Reply<unknown>) => (reply.code ? reply : undefined);

/** What a goods detail shows. A part that could not be read anew stays as it was in `last`. */
export function goodsView(
  bundle: GoodsDetailBundle,
  { login, last }: { login: boolean; last?: GoodsView },
): ApiResponse<GoodsView> {
  const { skuListReponse, goodsReponse } = bundle;
  const list = resultOf(skuListReponse);
  const goods = resultOf(goodsReponse);
  if (!list || !goods) {
    const { code, msg } =
      refusalOf(skuListReponse) ?? refusalOf(goodsReponse) ?? failure(NO_REPLY, '加载错误，请稍后再试');
    return failure(code, msg);
  }
  return {
    code: 0,
    msg: '',
    result: {
      goods,
      skus: Goods.formatSkuList(list.sku, goods),
      specs: list.spec_list ?? [],
      page: { background_color: '#f8f8f8', body: bundle.goodsBody },
      evaluations: resultOf(bundle.evaluateListResponse) ?? last?.evaluations,
      brandGoods: resultOf(bundle.brandListResponse) ?? last?.brandGoods,
      saving: login
        ? { byCard: bundle.maxDiscountPrice - bundle.coinDiscount, byCoins: bundle.coinDiscount }
        : undefined,
    },
  };
}

/** The chosen SKU in words; goods without specs go by their name. */
export const chosenText = (goods: GoodsRecord, sku: FormattedSku | undefined) =>
  sku && Goods.isMultiSkuGoods(sku.spec)
    ? Goods.getSkuSpecString({ pay_type: goods.pay_type, weight: sku.weight, spec: sku.spec })
    : goods.title;

export const salesOf = ({ base_sale_num, sale_num }: GoodsRecord) =>
  (Number(base_sale_num) || 0) + (Number(sale_num) || 0);
