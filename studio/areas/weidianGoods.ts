/*
 * Turns title and price pairs into numbered goods and gives them to the shared content endpoints,
 * together with the relation for outside goods.
 */
import { RELATION } from '../data/community/linkedNotes.ts';
import { contentEndpoints } from '../data/content.ts';
import type { Area } from '../studio.ts';

/**
 * The position sets id, picture and link, so a pair inserted at the top renumbers all the others.
 */
const GOODS = (
  [
    ['缝线足尖鞋带 · 哑光缎面', '28.00'],
    ['练功护腿 · 羊毛混纺', '89.00'],
    ['便携把杆收纳袋', '65.00'],
    ['芭蕾发网套装（含发夹）', '19.90'],
    ['舞者手账 · 年度练功记录', '58.00'],
    ['松香块 · 便携小盒', '25.00'],
  ] as const
).map(([title, price], index) => ({
  id: index + 1,
  title,
  price,
  img: `/media/picture/outside-${index + 1}-600x600.png`,
  url: `https://shop.orvelle.example/item/${index + 1}`,
}));

/** Goods that the studio sells in an outside online shop. */
const weidianGoods: Area = studio => contentEndpoints(studio, 'weidianGoods', RELATION.outsideGoods, GOODS);

export default weidianGoods;
