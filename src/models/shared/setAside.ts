import { changeStored, readStored } from '@/utils/changeStored';
import { isRecord } from '@/utils/isRecord';
import { memberEntry, type SharedRecord } from '@/utils/memberStorage';

/** What the cart held of a SKU before it took another quantity for a checkout alone. */
export interface SetAside {
  goods_sku_id: number;
  held: number;
  is_check: number;
  /** What the checkout has in the cart instead. */
  bought: number;
}

type Stored = Record<string, SetAside>;

const KEY: SharedRecord = 'cartSetAside';

const read = (stored: unknown): Stored => (isRecord(stored) ? (stored as Stored) : {});

/** A full phone keeps nobody from buying. */
const change = (next: (stored: Stored) => Stored) =>
  changeStored(KEY, stored => next(read(stored))).catch(() => undefined);

/** It is stored, since the app may end while the checkout is open. */
export const setAside = {
  async of(member: number): Promise<SetAside[]> {
    const all = Object.entries(read(await readStored(KEY).catch(() => null)));
    return all.flatMap(([name, one]) => (name.startsWith(memberEntry(member, '')) ? [one] : []));
  },
  keep: (member: number, one: SetAside) =>
    change(stored => ({ ...stored, [memberEntry(member, one.goods_sku_id)]: one })),
  forget: (member: number, { goods_sku_id }: SetAside) =>
    change(({ [memberEntry(member, goods_sku_id)]: _, ...others }) => others),
};

/** How many the cart's line is to hold once the checkout is left; undefined when it is as it should be. */
export function countAfter({ held, bought }: SetAside, inCart: number | undefined): number | undefined {
  // Its order has taken the line along.
  if (inCart === undefined) return held > bought ? held - bought : undefined;
  // Another count is the member's own doing.
  return inCart === bought && held !== bought ? held : undefined;
}
