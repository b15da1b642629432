import { Goods } from '@/models/shared/goodsRules';
import type { Amount, GoodsRecord, SkuRecord } from '@/services/goodsRecords';
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';

/** The one goods that a checkout outside the cart is for. */
export interface OrderedGoods {
  img: string;
  title: string;
  spec: string;
  price: Amount;
  linePrice?: Amount;
  isOverseas?: boolean;
  /** What is left of it on these terms. */
  stock: number;
  /** Of one unit, in coins. */
  worth?: number;
}

const GONE = 1;

/** The SKU that was chosen in an offer, as the offer stands now. */
export function orderedGoods<Offer extends GoodsRecord & { skus: SkuRecord[] }>(
  reply: ApiResponse<Offer>,
  skuId: number,
  terms: (offer: Offer, sku: SkuRecord) => Pick<OrderedGoods, 'price' | 'linePrice' | 'stock' | 'worth'>,
): ApiResponse<OrderedGoods> {
  if (!succeeded(reply)) return { ...reply, result: null };
  const offer = reply.result;
  const sku = offer.skus.find(one => one.id === skuId);
  if (!sku) return failure(GONE, '商品已下架或规格已变');
  const result = {
    img: sku.img || offer.img,
    title: offer.title,
    spec: Goods.getSkuSpecString(sku),
    isOverseas: offer.extend?.is_overseas === 1,
    ...terms(offer, sku),
  };
  return { ...reply, result };
}
