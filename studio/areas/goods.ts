/*
 * Serves the shop's product endpoints: search, detail, SKUs, page body, brands, reviews and
 * recommendations. Products come from one shop store, and list rows pass through the current
 * offers before they are sent. Handlers that name one product use the local find, which refuses
 * unknown ids, while the list-like ones filter what is on sale, sort it where needed and then
 * page. Opening a detail page also records a footprint for a member.
 */
import { CARDS } from '../data/cards.ts';
import { auto, blank, block, heading } from '../data/pages/blocks.ts';
import { footprints } from '../data/shop/collections.ts';
import { categoryIds, type Goods, goodsRecord, shopGoods } from '../data/shop/goods.ts';
import { offeredRow, offeredSku } from '../data/shop/offers.ts';
import { cardDiscount } from '../data/shop/pricing.ts';
import { reviewsOf } from '../data/shop/reviews.ts';
import { BRANDS } from '../data/shop/samples.ts';
import { money, sum } from '../data/shop/values.ts';
import { type Area, type Call, idList, paged, Refusal, text } from '../studio.ts';

const light = { background_color: '#FFFFFF', font_color: '#333333' };
const TERMS = ['下单后 48 小时内发货', '七天无理由退换，贴身衣物与足尖鞋请保留吊牌', '会员价以结算页为准'];

/**
 * One body serves all products; the request's id is checked but does not change what is sent.
 */
const BODY = {
  header: [heading('尺码与颜色以下图为准', light)],
  footer: [
    heading('购买须知', light),
    block(
      'rich_text',
      { background_color: '#FFFFFF', padding: 15 },
      { html_content: TERMS.map(term => `<p>${term}</p>`).join('') },
    ),
    blank(10),
    auto('goods_guess_like', 10),
  ],
};

/**
 * Maps the review filter to scores, so moderate keeps only reviews with 3 stars. A type without an
 * entry leaves the reviews unfiltered.
 */
const STARS: Record<string, number[]> = { positive: [4, 5], moderate: [3], negative: [1, 2] };

const goods: Area = studio => {
  const shop = studio.use(shopGoods);
  const row = studio.use(offeredRow);
  // Sales are kept per SKU, so a product's figure is the sum over its SKUs.
  const sold = (one: Goods) => sum(one.skus.map(sku => sku.sold));

  // Keyed by the sort_type of the request: price rising, price falling, most sold, highest id,
  // most reviewed.
  const orders: Record<number, (a: Goods, b: Goods) => number> = {
    1: (a, b) => a.sample.price - b.sample.price,
    2: (a, b) => b.sample.price - a.sample.price,
    3: (a, b) => sold(b) - sold(a),
    7: (a, b) => b.id - a.id,
    11: (a, b) => reviewsOf(b.id).length - reviewsOf(a.id).length,
  };

  function find(id: unknown): Goods {
    const found = shop.find(id);
    if (!found) throw new Refusal(1, '商品不存在或已删除');
    return found;
  }

  function list({ data }: Call) {
    const ids = idList(data.ids);
    const brands = idList(data.brand_ids);
    // Each requested category is widened through categoryIds, so one id can match products filed
    // under several.
    const categories = idList(data.category_ids).flatMap(categoryIds);
    const words = text(data.keywords).toLowerCase().split(/\s+/).filter(Boolean);
    const found = shop.onSale.filter(({ id, sample }) => {
      // The brand title is joined to the product title, so a search may mix both. Every word has
      // to occur somewhere in that text, in any order and ignoring case.
      const name = `${sample.title} ${BRANDS.find(brand => brand.id === sample.brand)?.title}`.toLowerCase();
      return (
        (ids.length === 0 || ids.includes(id)) &&
        (brands.length === 0 || brands.includes(sample.brand)) &&
        (categories.length === 0 || categories.includes(sample.category)) &&
        words.every(word => name.includes(word))
      );
    });
    // Sorting in place is fine because filter has made a new array, leaving the shop's own order
    // alone. An unknown sort_type compares everything as equal, which keeps that order, as the
    // sort is stable.
    const sorted = found.sort(orders[Number(data.sort_type)] ?? (() => 0));
    return paged(sorted.map(row), data);
  }

  function info({ data, visitor }: Call) {
    const found = find(data.id);
    const member = visitor();
    // Visitors without a member can read the page too, but leave no footprint.
    if (member) studio.use(footprints).add(member, found.id);
    // The offered row is spread last, so its values replace those of the plain record where names
    // coincide.
    const record = { ...goodsRecord(found), ...row(found) };
    // The extends parameter may be a single value or an array; wrapping and flattening treats both
    // alike. Products without points then report state 0.
    if (![data.extends].flat().includes('points_mall')) return record;
    const { points = 0 } = found.sample;
    return {
      ...record,
      points_mall: { state: points ? 1 : 0, exchange_ratio: money(points), reward_ratio: '10.00' },
    };
  }

  return {
    'GET /server/goods/list': list,
    'POST /server/goods/list': list,
    'GET /server/goods/info': info,
    'GET /server/goods/skuList': ({ data }) => {
      const found = find(data.id);
      return { sku: found.skus.map(studio.use(offeredSku)), spec_list: found.spec_list };
    },
    'GET /server/goods/bodyInfo': ({ data }) => find(data.id) && BODY,
    'GET /server/goods/brandList': ({ data }) => paged(BRANDS, data),
    'GET /server/goods/brandInfo': ({ data }) => {
      const brand = BRANDS.find(one => one.id === Number(data.id));
      if (!brand) throw new Refusal(1, '品牌不存在');
      return brand;
    },
    'GET /server/goods/evaluateList': ({ data }) => {
      const stars = STARS[text(data.type)];
      // The product is looked up first, so an unknown id is refused instead of looking like a
      // product with no reviews.
      const found = reviewsOf(find(data.goods_id).id);
      return paged(stars ? found.filter(one => stars.includes(one.score)) : found, data);
    },
    'GET /server/goods/similarGoods': ({ data }) => {
      const { id, sample } = find(data.goods_id);
      // The product itself is left out of its own recommendations.
      const near = shop.onSale.filter(one => one.id !== id && one.sample.category === sample.category);
      return paged(near.map(row), data);
    },
    'GET /server/goods/likeGoods': ({ data }) => {
      const ids = idList(data.ids);
      const found = ids.length > 0 ? shop.onSale.filter(one => ids.includes(one.id)) : shop.onSale;
      // A sorted copy is needed here: without ids, found is the shop's own list, and sorting in
      // place would reorder it for every other endpoint.
      return paged(found.toSorted(orders[3]).map(row), data);
    },
    'GET /server/goods/memberCardDiscount': ({ data }) => {
      const card = CARDS.find(one => one.id === Number(data.member_card_id));
      return { price: money(cardDiscount(find(data.id).sample.price, card)) };
    },
  };
};

export default goods;
