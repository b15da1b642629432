import type { CartRowRecord } from '@/services/cart';

/** What the member has just made of a line; `null` has deleted it. */
export type CartChange = Partial<Pick<CartRowRecord, 'is_check' | 'goods_num'>> | null;

/** The lines with the changes that the studio's own list may not have yet, by SKU. */
export const withChanges = (
  lines: CartRowRecord[],
  changes: Record<number, CartChange | undefined>,
): CartRowRecord[] =>
  lines
    .filter(line => changes[line.goods_sku_id] !== null)
    .map(line => ({ ...line, ...changes[line.goods_sku_id] }));

/** Whether the studio's own list has a change already. */
export const hasChange = (lines: CartRowRecord[], skuIds: number[], change: CartChange): boolean =>
  skuIds.every(id => {
    const line = lines.find(one => one.goods_sku_id === id);
    return change && line ? isMatch(line, change) : !change && !line;
  });

const isMatch = (line: CartRowRecord, change: NonNullable<CartChange>) =>
  Object.entries(change).every(([field, value]) => Number(line[field as keyof CartRowRecord]) === value);

export interface CartTotals {
  cart_ids: number[];
  pieces: number;
  /** Yuan, with two decimals. */
  total: string;
}

/** What the ticked lines come to. */
export function totalsOf(lines: CartRowRecord[]): CartTotals {
  const ticked = lines.filter(line => line.is_check === 1);
  const fen = ticked.reduce(
    (sum, line) => sum + Math.round(Number(line.goods_price) * 100) * line.goods_num,
    0,
  );
  return {
    cart_ids: ticked.map(line => line.id),
    pieces: ticked.reduce((sum, line) => sum + line.goods_num, 0),
    total: (fen / 100).toFixed(2),
  };
}

export const skuIdsOf = (lines: CartRowRecord[]) => lines.map(line => line.goods_sku_id);
