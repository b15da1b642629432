import type { FormattedSku } from '@/models/shared/goodsRules';
import type { SkuRecord } from '@/services/goodsRecords';
import type { PointsExchangeGoodsRecord } from '@/services/pointsExchange';
import type { CurrentMemberCard } from '@/services/user';

/** The terms on which an offer has a SKU: its last entry for it. */
export const termsOf = <Terms extends { goods_sku_id: number }>(
  entries: readonly Terms[],
  sku: Pick<SkuRecord, 'id'> | undefined,
): Terms | undefined => entries.findLast(entry => entry.goods_sku_id === sku?.id);

/** SKUs with the price and the stock that an offer gives them. */
export const offeredSkus = (
  skus: readonly SkuRecord[],
  offered: (sku: SkuRecord) => Pick<FormattedSku['format'], 'price' | 'stock'>,
): FormattedSku[] =>
  skus.map(sku => ({ ...sku, format: { ...offered(sku), saleNum: 0, linePrice: sku.price } }));

type Exchange = Pick<PointsExchangeGoodsRecord, 'worth_points' | 'exchange_ratio'>;

/** Without the error that decimals have in binary. */
const exact = (value: number) => Number(value.toFixed(6));

/** What one unit takes, as the studio counts: whole coins, rounded, and the rest of its price in yuan, cut to the cent. */
export function exchangePrice(sku: Pick<SkuRecord, 'price'> | undefined, terms: Exchange | undefined) {
  const ratio = Number(terms?.exchange_ratio ?? 0);
  return {
    coins: Math.round(exact((Number(terms?.worth_points ?? 0) * ratio) / 100)),
    cash: Math.floor(exact(Number(sku?.price ?? 0) * (100 - ratio))) / 100,
  };
}

/** Whether a member with this card may exchange it. */
export const isEntitled = (
  { member_card_ids }: Pick<PointsExchangeGoodsRecord, 'member_card_ids'>,
  card: Pick<CurrentMemberCard, 'id'> | null,
) => !member_card_ids?.length || (card?.id !== undefined && member_card_ids.includes(card.id));

/** How many more units a member may take; a limit of 0 is none. */
export const unitsLeft = (limit: number, taken = 0) =>
  limit > 0 ? Math.max(0, limit - taken) : Number.POSITIVE_INFINITY;
