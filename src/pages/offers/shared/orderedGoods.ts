import { Goods } from '@/models/shared/goodsRules';
import type { Amount, GoodsRecord, SkuRecord } from '@/services/goodsRecords';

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
}

/** The SKU that was chosen in an offer, or nothing when the offer has it no more. */
export function orderedGoods(
  { skus, img, title, extend }: GoodsRecord & { skus: SkuRecord[] },
  skuId: number,
  terms: (sku: SkuRecord) => Pick<OrderedGoods, 'price' | 'linePrice' | 'stock'>,
): OrderedGoods | undefined {
  const sku = skus.find(one => one.id === skuId);
  return (
    sku && {
      img: sku.img || img,
      title,
      spec: Goods.getSkuSpecString(sku),
      isOverseas: extend?.is_overseas === 1,
      ...terms(sku),
    }
  );
}
