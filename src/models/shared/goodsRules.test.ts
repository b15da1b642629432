/*
 * Pins down the rules by which goods are shown and picked: the default SKU, the spec texts, the
 * selection of spec values and the prices of a flash sale. All cases are plain calls with small
 * records, without store or studio.
 */
import type { SkuRecord } from '@/services/goodsRecords';
import { Goods } from './goodsRules';

/**
 * An ordinary SKU outside any activity, unless `more` says otherwise.
 */
const sku = (more: Partial<SkuRecord>): SkuRecord => ({
  id: 1,
  goods_id: 1,
  spec: [],
  spec_value_sign: '[]',
  price: 99,
  stock: 8,
  sale_num: 1,
  marketing_activity: 0,
  ...more,
});

// In [0, 2, 0] the first that is not ordinary is number 1. In [0, 0] none is found, and the -1 is
// raised to 0.
test.each([
  [[0, 2, 0], 1],
  [[0, 0], 0],
])('the default of the marketing types %p is number %p', (types, index) => {
  const skus = types.map((marketing_activity, id) => sku({ id, marketing_activity }));
  expect(Goods.getDefaultSku(skus)).toEqual({ item: skus[index], index });
});

test('an empty list has no default', () => {
  expect(Goods.getDefaultSku([])).toEqual({ item: undefined, index: 0 });
});

test('spec texts', () => {
  const spec = [
    { id: 1, name: '颜色', value_name: '红' },
    { id: 2, name: '尺码', value_name: 'L' },
  ];
  // The weight counts only for `pay_type` 2, and nothing separates it from the specs.
  expect(Goods.getSkuSpecString({ pay_type: 2, weight: 0, spec })).toBe('不计重量颜色:红,尺码:L');
  expect(Goods.getSkuSpecString({ pay_type: 2, weight: '1.5', spec: null })).toBe('重量:1.5kg');
  expect(Goods.getSkuSpecString({ pay_type: 1, weight: 3, spec })).toBe('颜色:红,尺码:L');
  expect(Goods.isMultiSkuGoods(spec)).toBe(true);
  // A spec counts only if the first entry's id is above 0; anything but a list has none.
  for (const none of [[{ id: 0 }], [], 'x', undefined]) expect(Goods.isMultiSkuGoods(none)).toBe(false);
});

test('a tap selects one value of a spec or clears it, and the selection finds its SKU', () => {
  const spec = { id: 1, name: '尺码', value_list: [5, 6].map(id => ({ id, name: `${id}` })) };
  const selected = [5, 12];
  expect(Goods.specToggleValueIds(6, selected, spec)).toEqual([12, 6]);
  // The other value of the spec, 5, is taken out of the given list itself, while the added 6 is
  // only in the answer.
  expect(selected).toEqual([12]);
  expect(Goods.specToggleValueIds(6, [12, 6], spec)).toEqual([12]);
  // Sorted as numbers; sorted as texts, 12 would come before 6.
  expect(Goods.sortSpecValueIdToString([12, 6])).toBe('[6,12]');
  expect(Goods.specListSelectedExtends([6], [spec])).toEqual([{ ...spec, has: true, valueIds: [5, 6] }]);
  // Parsed from text, since the type does not allow a null `value_list`.
  const empty = JSON.parse('{ "id": 1, "name": "", "value_list": null }');
  expect(Goods.specListSelectedExtends([6], [empty])).toMatchObject([{ has: false, value_list: [] }]);
});

test('a flash-sale SKU shows the values of the sale', () => {
  const market_extra = { seckill_id: 3, seckill_price: 59, seckill_stock: 10, seckill_sale_num: 3 };
  const [flash, plain] = Goods.formatSkuList([sku({ marketing_activity: 2, market_extra }), sku({})], {
    line_price: '120.00',
  });
  // In the sale the usual price of 99 becomes the line price, and the `line_price` of the goods is
  // not used.
  expect(flash?.format).toEqual({ price: 59, stock: 10, saleNum: 3, linePrice: 99 });
  expect(plain?.format).toEqual({ price: 99, stock: 8, saleNum: 1, linePrice: '120.00' });
});
