/*
 * Keeps a cart for each member in memory. Adding a SKU that is already there raises its line's
 * number, while editing replaces the number; both check the total against the stock. Nothing is
 * reserved here, since stock goes down only when an order is placed.
 */
import { type Member, Refusal, SAMPLE_MEMBER, type Studio } from '../../studio.ts';
import { type Sku, shopGoods } from './goods.ts';
import { sum } from './values.ts';

export interface CartLine {
  id: number;
  sku: Sku;
  num: number;
  checked: boolean;
}

function readQuantity(value: unknown, sku: Sku, before = 0): number {
  const quantity = Number(value);
  // Refuses 0, fractions and text that is no number, so a line never drops below 1.
  if (!Number.isInteger(quantity) || quantity < 1) throw new Refusal(1, '购买数量不正确');
  // With 3 in the cart and a stock of 5, adding 2 gives 5 and adding 3 is refused.
  if (before + quantity > sku.stock) throw new Refusal(1, '库存不足');
  return before + quantity;
}

/** The carts of the members: one line for each SKU, the newest first. */
export const carts = (studio: Studio) => {
  const goods = studio.use(shopGoods);
  const all = new Map<number, CartLine[]>();
  let count = 0;
  const of = (member: Member) => all.get(member.id) ?? [];

  const line = (member: Member, skuId: unknown) => of(member).find(one => one.sku.id === Number(skuId));

  function add(member: Member, skuId: unknown, quantity: unknown) {
    const sku = goods.sku(skuId);
    if (!sku || sku.goods.sample.offSale) throw new Refusal(1, '商品已下架');
    const old = line(member, skuId);
    const num = readQuantity(quantity, sku, old?.num);
    if (old) old.num = num;
    else all.set(member.id, [{ id: ++count, sku, num, checked: true }, ...of(member)]);
  }

  function edit(member: Member, skuId: unknown, quantity: unknown) {
    const old = line(member, skuId);
    if (!old) throw new Refusal(1, '购物车中没有该商品');
    // No `before` is passed, so the new number replaces the old.
    old.num = readQuantity(quantity, old.sku);
  }

  const remove = (member: Member, gone: (one: CartLine) => boolean) =>
    all.set(
      member.id,
      of(member).filter(one => !gone(one)),
    );

  for (const [sku, quantity] of [
    [404, 1],
    [801, 1],
    [1601, 2],
  ]) {
    add(SAMPLE_MEMBER, sku, quantity);
  }

  // Counts units, not lines: the sample cart gives 4.
  return { of, line, add, edit, remove, count: (member: Member) => sum(of(member).map(one => one.num)) };
};
