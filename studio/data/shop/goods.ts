/*
 * Builds the goods and their SKUs from the samples and turns them into records for lists, details
 * and single SKUs. Stock and sold counts live on the SKU objects, which orders change in place, so
 * a record shows the counts of the moment it was made. Prices stay numbers until a record passes
 * them through `money`.
 */
import type { Studio } from '../../studio.ts';
import { blank, block, picture } from '../pages/blocks.ts';
import { BRANDS, CATEGORIES, GOODS, type GoodsSample } from './samples.ts';
import { money, type Shelf, sum } from './values.ts';

export interface SpecValue {
  id: number;
  value_id: number;
  name: string;
  value_name: string;
}

export interface Sku extends Shelf {
  id: number;
  goods: Goods;
  price: number;
  img: string;
  spec: SpecValue[];
}

export interface Goods {
  id: number;
  sample: GoodsSample;
  img: string;
  skus: Sku[];
  spec_list: { id: number; name: string; value_list: { id: number; name: string }[] }[];
}

const NO_SPEC: SpecValue = { id: 0, value_id: 0, name: '', value_name: '' };

/**
 * Starts from one empty row and extends each row by each value, the last list varying fastest: [A,
 * B] and [x, y] give Ax, Ay, Bx, By.
 */
const combine = (lists: SpecValue[][]): SpecValue[][] =>
  lists.reduce<SpecValue[][]>((rows, list) => rows.flatMap(row => list.map(one => [...row, one])), [[]]);

/** The goods with their SKUs, one for each combination of spec values. */
function makeGoods(): Goods[] {
  const ids = new Map<string, number>();
  // Spec names and values share one counter, so the first name gets 1 and its values 2 and 3.
  // `ids.size + 1` is read before the entry goes in, so the size afterwards equals the new id.
  const idOf = (name: string) => ids.get(name) ?? ids.set(name, ids.size + 1).size;

  return GOODS.map((sample, index) => {
    const id = index + 1;
    const specs = Object.entries(sample.specs ?? {}).map(([name, values]) =>
      values.map(value => ({ id: idOf(name), value_id: idOf(`${name}:${value}`), name, value_name: value })),
    );
    // Made before its SKUs because each of them points back to it. That loop means a goods can't
    // be turned into JSON directly.
    const goods: Goods = {
      id,
      sample,
      img: sample.noPicture ? '' : `/media/picture/goods-${id}-750x750.png`,
      skus: [],
      spec_list: specs.map(values => ({
        id: values[0]?.id ?? 0,
        name: values[0]?.name ?? '',
        value_list: values.map(one => ({ id: one.value_id, name: one.value_name })),
      })),
    };
    // Goods without specs still get one SKU, since carts and orders work with SKUs only.
    const combinations = specs.length > 0 ? combine(specs) : [[NO_SPEC]];
    // The second SKU of goods 7 is 702, so ids stay unique up to 100 SKUs a goods. Stock is
    // computed, not random: SKU 404 has n = 3 and gets 12 + (52 + 87) % 90 = 61, unless it is sold
    // out. Among more than four combinations, the sixth and every seventh after it have none.
    goods.skus = combinations.map((spec, n) => ({
      id: id * 100 + n + 1,
      goods,
      spec,
      price: sample.price + sum(spec.map(one => sample.extra?.[one.value_name] ?? 0)),
      stock: sample.soldOut || (combinations.length > 4 && n % 7 === 5) ? 0 : 12 + ((id * 13 + n * 29) % 90),
      sold: Math.round(sample.sold / combinations.length),
      img: n < 6 && !sample.noPicture ? `/media/picture/goods-${id}-${n}-750x750.png` : goods.img,
    }));
    return goods;
  });
}

const tag = (title: string) => ({
  title,
  background_color: '#FFF1F0',
  font_color: '#BB0724',
  border_color: '#F5C6CB',
});

const brandOf = ({ sample }: Goods) => BRANDS.find(brand => brand.id === sample.brand);

/** A row of a goods list. */
export const goodsRow = (goods: Goods) => ({
  id: goods.id,
  title: goods.sample.title,
  img: goods.img,
  price: money(goods.sample.price),
  line_price: money(goods.sample.line ?? 0),
  sale_num: sum(goods.skus.map(sku => sku.sold)),
  tags: (goods.sample.tags ?? []).map(tag),
  extend: {
    is_overseas: goods.sample.overseas ? 1 : 0,
    points_exchange_ratio: money(goods.sample.points ?? 0),
    seckill_is_show: 0,
    seckill_price: '0.00',
  },
});

/** All that a goods detail shows. */
export const goodsRecord = (goods: Goods) => ({
  ...goodsRow(goods),
  images: goods.sample.noPicture
    ? []
    : [goods.img, ...[1, 2].map(n => `/media/picture/goods-${goods.id}-side${n}-750x750.png`)],
  media_id: goods.sample.video ? goods.id : 0,
  media: { url: goods.sample.video ? `/media/video/goods-${goods.id}.mp4` : '' },
  stock: sum(goods.skus.map(sku => sku.stock)),
  base_sale_num: 0,
  is_on_sale: goods.sample.offSale ? 0 : 1,
  pay_type: goods.sample.weight ? 2 : 1,
  brand: brandOf(goods) ?? null,
  spec_list: goods.spec_list,
  body2: [
    block('image_gallery', { layout_style: 2 }, [
      picture(`goods-${goods.id}-detail1`, '1125x900'),
      picture(`goods-${goods.id}-detail2`, '1125x1300'),
    ]),
    blank(10),
  ],
});

/**
 * Sorted by number so that the order of the specs doesn't matter: [10, 2] gives "[2,10]". The 0 of
 * `NO_SPEC` drops out, leaving "[]".
 */
const ids = (values: number[]) => JSON.stringify(values.filter(Boolean).sort((a, b) => a - b));

export const skuRecord = (sku: Sku) => ({
  id: sku.id,
  goods_id: sku.goods.id,
  spec: sku.spec.map(({ id, name, value_name }) => ({ id, name, value_name })),
  spec_value_sign: ids(sku.spec.map(one => one.value_id)),
  spec_sign: ids(sku.spec.map(one => one.id)),
  price: money(sku.price),
  line_price: money(sku.goods.sample.line ?? 0),
  stock: sku.stock,
  sale_num: sku.sold,
  img: sku.img,
  weight: sku.goods.sample.weight ?? 0,
  pay_type: sku.goods.sample.weight ? 2 : 1,
  marketing_activity: 0,
});

export const specText = (sku: Sku) =>
  sku.spec.map(one => (one.id ? `${one.name}:${one.value_name}` : '')).join(',');

/** The goods of the shop and what is left of them. */
export const shopGoods = (_studio: Studio) => {
  const all = makeGoods();
  // Holds the same SKU objects as `all`, so a stock change shows in both.
  const skus = new Map(all.flatMap(goods => goods.skus.map(sku => [sku.id, sku] as const)));
  return {
    all,
    find: (id: unknown) => all.find(goods => goods.id === Number(id)),
    // Also finds SKUs of goods that are off sale; the cart checks for that itself.
    sku: (id: unknown) => skus.get(Number(id)),
    onSale: all.filter(goods => !goods.sample.offSale),
  };
};

/** The category with its children. */
export const categoryIds = (id: number) => {
  // An id that isn't at the top level gives just itself.
  const top = CATEGORIES.find(category => category.id === id);
  return [id, ...(top?._child ?? []).map(child => child.id)];
};
