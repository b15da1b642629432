/*
 * Serves a fixed list of live broadcasts, narrowed by the request and then paged. The entries are
 * built once when the module loads.
 */
import { chosen } from '../data/content.ts';
import { type Area, paged } from '../studio.ts';

const GOODS = [
  { name: '软底练功鞋 · 肉粉', cover_img: '/media/picture/live-goods-1-200x200.png', price: '129.00' },
  { name: '弹力带三件套', cover_img: '/media/picture/live-goods-2-200x200.png', price: '39.90' },
  { name: '雪纺练功裙', cover_img: '/media/picture/live-goods-3-200x200.png', price: '158.00' },
];

/**
 * Each tuple becomes a full record, with its position giving the id and the picture names: the
 * first is id 1 and uses live-1 and live-share-1. Moving an entry therefore changes both. The
 * third broadcast carries only the second product.
 */
const LIVES = (
  [
    ['足尖鞋怎么选？现场试穿六款', 101, '许意', GOODS],
    ['《四季》排练厅探班', 102, '程砚', []],
    ['开肩答疑夜', 103, '周棠', GOODS.slice(1, 2)],
    ['小天鹅家长会', 107, '何牧', []],
  ] as const
).map(([title, live_status, anchor_name, goods], index) => ({
  id: index + 1,
  title,
  name: title,
  live_status,
  anchor_name,
  goods,
  cover_img: `/media/picture/live-${index + 1}-600x960.png`,
  share_img: `/media/picture/live-share-${index + 1}-200x200.png`,
}));

const miniLive: Area = () => ({
  'GET /server/miniLive/list': call => paged(chosen(LIVES, call.data), call.data),
});

export default miniLive;
