import {
  type Amount,
  GOODS_TYPES,
  type GoodsRecord,
  type SkuRecord,
  type SpecEntry,
  type SpecRecord,
} from '@/services/goodsRecords';
import { Arr } from '@/utils/arr';
import { listOf } from '@/utils/listOf';

/** What a SKU shows: its own values, or those of the flash sale it is in. */
export interface SkuFormat {
  price: Amount;
  stock: number;
  saleNum: number;
  linePrice: Amount;
}

export type FormattedSku = SkuRecord & { format: SkuFormat };

function formatSku(sku: SkuRecord, linePrice: Amount): SkuFormat {
  const { marketing_activity, market_extra, price, stock, sale_num } = sku;
  if (marketing_activity !== GOODS_TYPES.SECKILL || !market_extra) {
    return { price, stock, saleNum: sale_num, linePrice };
  }
  return {
    price: market_extra.seckill_price,
    stock: market_extra.seckill_stock,
    saleNum: market_extra.seckill_sale_num,
    linePrice: price,
  };
}

function weightText({ pay_type, weight }: { pay_type?: number; weight?: Amount }): string {
  if (pay_type !== 2) return '';
  return Number(weight) > 0 ? `重量:${weight}kg` : '不计重量';
}

export const Goods = {
  /** Whether the `spec` of a SKU names real specs. */
  isMultiSkuGoods: (spec: unknown): boolean => Array.isArray(spec) && spec[0]?.id > 0,

  getSkuSpecSimpleString: ({ spec }: { spec?: SpecEntry[] | null }): string =>
    Array.isArray(spec)
      ? spec.map(({ id, name, value_name }) => (id > 0 ? `${name}:${value_name}` : '')).join(',')
      : '',

  getSkuSpecString: (sku: { pay_type?: number; weight?: Amount; spec?: SpecEntry[] | null }): string =>
    weightText(sku) + Goods.getSkuSpecSimpleString(sku),

  isMarketingActivity: (sku: Pick<SkuRecord, 'marketing_activity'>): boolean =>
    sku.marketing_activity !== GOODS_TYPES.ORDINARY,

  /** The first SKU in a marketing activity, else the first. */
  getDefaultSku<Sku extends Pick<SkuRecord, 'marketing_activity'>>(
    skus: readonly Sku[],
  ): { item: Sku | undefined; index: number } {
    const index = Math.max(0, skus.findIndex(Goods.isMarketingActivity));
    return { item: skus[index], index };
  },

  specListSelectedExtends: <Spec extends SpecRecord>(selected: readonly number[], specs: readonly Spec[]) =>
    specs.map(spec => {
      const value_list = listOf(spec.value_list);
      const valueIds = value_list.map(value => value.id);
      return { ...spec, value_list, valueIds, has: valueIds.some(id => selected.includes(id)) };
    }),

  /**
   * The selection after a tap on a value: at most one value a spec, none when it was the selected one. The other
   * values of the spec are removed from `selected` itself.
   */
  specToggleValueIds(valueId: number, selected: number[], spec: Pick<SpecRecord, 'value_list'>): number[] {
    for (const { id } of spec.value_list) if (id !== valueId) Arr.del(id, selected);
    return Arr.toggle(valueId, selected);
  },

  /** The text that equals the `spec_value_sign` of the SKU with these values. Sorts the given list. */
  sortSpecValueIdToString: (valueIds: number[]): string => JSON.stringify(valueIds.sort((a, b) => a - b)),

  formatSkuList: (skus: readonly SkuRecord[], goods?: Pick<GoodsRecord, 'line_price'>): FormattedSku[] =>
    skus.map(sku => ({ ...sku, format: formatSku(sku, goods?.line_price ?? 0) })),
};
