/*
 * Builds the category pages and answers lookups of categories. Everything is fixed data put
 * together once when the module loads, so handlers merely pick a page or search a list. The portal
 * is the first page, which shows one tab per category followed by the brand tab.
 */
import { type Link, picture, to } from '../data/pages/blocks.ts';
import { BRANDS, CATEGORIES } from '../data/shop/samples.ts';
import { type Area, Refusal } from '../studio.ts';

const entry = (title: string, url: string, link: Link) => ({ title, img: { url }, link });

/**
 * A category with children gets a banner block and an icon block. Category 3, for example, would
 * have banners named category-banner-3-1 and category-banner-3-2, both linking to category 3. One
 * without children gets an empty tab.
 */
const categoryTab = ({ id, name, _child }: (typeof CATEGORIES)[number]) => ({
  title: name,
  children: _child.length
    ? [
        {
          type: 'banner',
          options: {},
          data: [1, 2].map(n => picture(`category-banner-${id}-${n}`, '900x300', to('goods_category', id))),
        },
        {
          type: 'icon',
          options: { title: `${name}分类` },
          data: _child.map(child => entry(child.name, child.icon, to('goods_category', child.id))),
        },
      ]
    : [],
});

/**
 * Used by both pages as the same object, so a change to it shows in each.
 */
const brandTab = {
  title: '品牌',
  children: [
    {
      type: 'icon',
      options: { title: '全部品牌' },
      data: BRANDS.map(brand => entry(brand.title, brand.logo, to('brand', brand.id))),
    },
  ],
};

/**
 * The order matters, since the portal endpoint takes the first entry.
 */
const PAGES = [
  { id: 1, title: '商城分类', background_color: '#f8f8f8', body: [...CATEGORIES.map(categoryTab), brandTab] },
  { id: 2, title: '品牌馆', background_color: '#f8f8f8', body: [brandTab] },
];

/**
 * Ids are compared as numbers, so "2" finds item 2 and text that is no number finds nothing and is
 * refused. The name goes into the refusal. For categories the parents are searched before their
 * children.
 */
function find<Item extends { id: number }>(items: readonly Item[], id: unknown, name: string): Item {
  const found = items.find(item => item.id === Number(id));
  if (!found) throw new Refusal(1, `${name}不存在`);
  return found;
}

/** By what members find their way through the shop. */
const goodsCategory: Area = () => ({
  'GET /server/categoryPage/portal': () => PAGES[0],
  'GET /server/categoryPage/info': ({ data }) => find(PAGES, data.id, '页面'),
  'GET /server/goodsCategory/list': () => ({ list: CATEGORIES, total_number: CATEGORIES.length }),
  'GET /server/goodsCategory/info': ({ data }) =>
    find([...CATEGORIES, ...CATEGORIES.flatMap(category => category._child)], data.id, '分类'),
  'GET /server/goodsOverseas/configInfo': () => ({ consumer_rule_page_id: 31, refund_rule_page_id: 32 }),
});

export default goodsCategory;
