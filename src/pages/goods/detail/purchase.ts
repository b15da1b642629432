import type { FormattedSku } from '@/models/shared/goodsRules';
import { GOODS_TYPES, type GoodsPointsMall, type GoodsRecord } from '@/services/goodsRecords';
import { SALE_LABELS, type SaleState } from '../shared/saleState';
import type { Saving } from './goodsView';

interface Asked {
  goods: Pick<GoodsRecord, 'is_on_sale' | 'points_mall'>;
  sku: FormattedSku | undefined;
  /** Of the flash sale that the goods is in. */
  sale: SaleState | undefined;
  /** The most that the member can save, once it is known. */
  saving: Saving | undefined;
}

export interface PurchaseView {
  canAdd: boolean;
  label: string;
  sub?: string;
  disabled: boolean;
}

/** What the member pays in the end; nothing where the saving equals the price. */
function handPrice(price: number, { byCard, byCoins }: Saving, mall?: GoodsPointsMall): string | undefined {
  const takesCoins = mall?.state === 1 ? (price * Number(mall.exchange_ratio)) / 100 : 0;
  const left = Math.round((price - byCard - Math.min(byCoins, takesCoins)) * 100) / 100;
  if (left === 0) return undefined;
  return `到手价 ¥${left < 0 ? '0.00' : left}`;
}

/** The buttons that buy a goods. */
export function purchaseView({ goods, sku, sale, saving }: Asked): PurchaseView {
  if (goods.is_on_sale !== 1) return { canAdd: false, label: '商品已下架', disabled: true };
  if (!sku) return { canAdd: false, label: '没有库存了', disabled: true };
  if (sku.marketing_activity === GOODS_TYPES.SECKILL) {
    const state = sale ?? 'ended';
    return { canAdd: false, label: SALE_LABELS[state], disabled: state !== 'running' };
  }
  const isOrdinary = sku.marketing_activity === GOODS_TYPES.ORDINARY;
  const sub =
    isOrdinary && saving !== undefined ? handPrice(Number(sku.price), saving, goods.points_mall) : undefined;
  return { canAdd: true, label: '积分兑换', sub, disabled: false };
}
