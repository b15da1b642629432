/*
 * Keeps each member's favourites and footprints as lists of product ids and turns them into
 * offered rows when read. Adding, removing and asking for the state touch favourites only;
 * footprints are just listed here.
 */
import { favourites, footprints } from '../data/shop/collections.ts';
import { shopGoods } from '../data/shop/goods.ts';
import { offeredRow } from '../data/shop/offers.ts';
import { type Area, idList, paged, Refusal } from '../studio.ts';

/** What members keep of the shop. */
const goodsCollect: Area = studio => {
  const shop = studio.use(shopGoods);
  const liked = studio.use(favourites);
  const seen = studio.use(footprints);
  // An id the shop cannot find is dropped, so a stored list may give fewer rows than ids. The
  // order of the ids is kept.
  const rows = (ids: number[]) => ids.flatMap(id => shop.find(id) ?? []).map(studio.use(offeredRow));

  return {
    'GET /server/goodsCollect/mine': ({ data, member }) => paged(rows(liked.of(member())), data),
    'GET /server/goodsCollect/state': ({ data, member }) => ({
      state: liked.of(member()).includes(Number(data.goods_id)) ? 1 : 0,
    }),
    'POST /server/goodsCollect/add': ({ data, member }) => {
      const ids = idList(data.goods_ids);
      // All ids are checked before the first is added, so one unknown product leaves the
      // favourites unchanged. An empty list is refused as well.
      if (ids.length === 0 || ids.some(id => !shop.find(id))) throw new Refusal(1, '商品不存在');
      for (const id of ids) liked.add(member(), id);
    },
    'POST /server/goodsCollect/del': ({ data, member }) => liked.remove(member(), Number(data.goods_id)),
    'GET /server/footprint/goodsList': ({ data, member }) => paged(rows(seen.of(member())), data),
  };
};

export default goodsCollect;
