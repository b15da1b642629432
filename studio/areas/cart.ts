/*
 * Answers the cart endpoints by passing the calling member to a shared store of cart lines, so
 * each handler works on that member's lines. Reads flatten a line and its SKU into a row, with
 * flags as 1 or 0. Writes name lines by SKU id, whereas the list endpoint filters by line id.
 */
import { type CartLine, carts } from '../data/shop/carts.ts';
import { money } from '../data/shop/values.ts';
import { type Area, idList, Refusal } from '../studio.ts';

/**
 * A sample with a weight gets goods_pay_type 2 and that weight; one with no weight, or zero, gets
 * type 1 and weight 0.
 */
const row = ({ id, num, checked, sku }: CartLine) => ({
  id,
  goods_id: sku.goods.id,
  goods_sku_id: sku.id,
  goods_title: sku.goods.sample.title,
  goods_price: money(sku.price),
  goods_num: num,
  goods_spec: sku.spec,
  goods_sku_img: sku.img,
  goods_stock: sku.stock,
  goods_pay_type: sku.goods.sample.weight ? 2 : 1,
  goods_weight: sku.goods.sample.weight ?? 0,
  is_check: checked ? 1 : 0,
  is_overseas: sku.goods.sample.overseas ? 1 : 0,
  is_virtual: sku.goods.sample.virtual ? 1 : 0,
});

const cart: Area = studio => {
  const all = studio.use(carts);

  return {
    'POST /server/cart/list': ({ data, member }) => {
      const ids = idList(data.ids);
      // No ids means the whole cart. The total counts the lines returned, not the pieces in them.
      const lines = all.of(member()).filter(line => ids.length === 0 || ids.includes(line.id));
      return { list: lines.map(row), total_number: lines.length };
    },
    'POST /server/cart/add': ({ data, member }) => all.add(member(), data.goods_sku_id, data.quantity),
    'POST /server/cart/edit': ({ data, member }) => all.edit(member(), data.goods_sku_id, data.quantity),
    'POST /server/cart/del': ({ data, member }) => {
      const ids = idList(data.goods_sku_ids);
      // With no ids nothing matches and the cart stays as it is, the opposite of the list
      // endpoint; emptying it takes destroy.
      all.remove(member(), line => ids.includes(line.sku.id));
    },
    'POST /server/cart/destroy': ({ member }) => all.remove(member(), () => true),
    'POST /server/cart/check': ({ data, member }) => {
      const ids = idList(data.goods_sku_ids);
      for (const line of all.of(member())) {
        // Lines that are not named keep their tick. Any is_check that does not convert to 1, a
        // missing one included, unticks the named lines.
        if (ids.includes(line.sku.id)) line.checked = Number(data.is_check) === 1;
      }
    },
    'GET /server/cart/exist': ({ data, member }) => ({
      state: all.line(member(), data.goods_sku_id) !== undefined,
    }),
    'GET /server/cart/info': ({ data, member }) => {
      const line = all.line(member(), data.goods_sku_id);
      // The exist endpoint reports a missing line as state false; here it is a refusal, since row
      // needs a line.
      if (!line) throw new Refusal(1, '购物车中没有该商品');
      return row(line);
    },
    'GET /server/cart/totalNum': ({ member }) => ({ total_num: all.count(member()) }),
  };
};

export default cart;
