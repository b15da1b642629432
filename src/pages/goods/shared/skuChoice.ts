import { Goods } from '@/models/shared/goodsRules';
import type { SkuRecord, SpecRecord } from '@/services/goodsRecords';

export interface SkuChoice<Sku> {
  /** At most one value of each spec. */
  valueIds: number[];
  /** The SKU in view: the one chosen, or the last one while the values match none. */
  shown: Sku | undefined;
  matches: boolean;
}

function valuesOf(sign: string): number[] {
  try {
    const ids: unknown = JSON.parse(sign);
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

export const chooseSku = <Sku extends Pick<SkuRecord, 'spec_value_sign'>>(
  sku: Sku | undefined,
): SkuChoice<Sku> => ({
  valueIds: sku ? valuesOf(sku.spec_value_sign) : [],
  shown: sku,
  matches: sku !== undefined,
});

/** The choice after a tap on a value. */
export function chooseValue<Sku extends Pick<SkuRecord, 'spec_value_sign'>>(
  { valueIds: before, shown }: SkuChoice<Sku>,
  skus: readonly Sku[],
  { valueId, spec }: { valueId: number; spec: Pick<SpecRecord, 'value_list'> },
): SkuChoice<Sku> {
  const valueIds = Goods.specToggleValueIds(valueId, [...before], spec);
  const sign = Goods.sortSpecValueIdToString([...valueIds]);
  const match = skus.find(sku => sku.spec_value_sign === sign);
  return { valueIds, shown: match ?? shown, matches: match !== undefined };
}
