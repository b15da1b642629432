import { now } from '../data/clock.ts';
import { favourites, footprints } from '../data/shop/collections.ts';
import { shopGoods } from '../data/shop/goods.ts';
import { offeredRow } from '../data/shop/offers.ts';
import { orders } from '../data/shop/orders.ts';
import { reviews } from '../data/shop/reviews.ts';
import { canEvaluate } from '../data/shop/views.ts';
import { type Area, idList, paged, Refusal, text } from '../studio.ts';

/** What members keep and say about goods. */
const goodsCollect: Area = studio => {
  const shop = studio.use(shopGoods);
  const liked = studio.use(favourites);
  const seen = studio.use(footprints);
  const written = studio.use(reviews);
  const rows = (ids: number[]) => ids.flatMap(id => shop.find(id) ?? []).map(studio.use(offeredRow));

  return {
    'GET /server/goodsCollect/mine': ({ data, member }) => paged(rows(liked.of(member())), data),
    'GET /server/goodsCollect/state': ({ data, member }) => ({
      state: liked.of(member()).includes(Number(data.goods_id)) ? 1 : 0,
    }),
    'POST /server/goodsCollect/add': ({ data, member }) => {
      const ids = idList(data.goods_ids);
      if (ids.length === 0 || ids.some(id => !shop.find(id))) throw new Refusal(1, '商品不存在');
      for (const id of ids) liked.add(member(), id);
    },
    'POST /server/goodsCollect/del': ({ data, member }) => liked.remove(member(), Number(data.goods_id)),

    'GET /server/footprint/goodsList': ({ data, member }) => paged(rows(seen.of(member())), data),
    'GET /server/customerService/footprint': ({ data, member }) => paged(rows(seen.of(member())), data),
    'GET /server/customerService/goodsList': ({ data, member }) =>
      member() && paged(shop.onSale.map(studio.use(offeredRow)), data),
    'GET /server/customerService/list': ({ data, member }) => member() && paged([], data),
    'GET /server/customerService/isService': ({ member }) => member() && { state: 0 },
    'GET /server/customerService/userInfo': ({ member }) => {
      const { id, nickname, avatar } = member();
      return { info: { id, nickname, avatar } };
    },

    'GET /server/goodsEvaluate/list': ({ data, member }) => paged(written.by(member()), data),
    'GET /server/goodsEvaluate/detail': ({ data, member }) => {
      const found = written.by(member()).find(one => one.id === Number(data.id));
      if (!found) throw new Refusal(1, '评价不存在');
      return found;
    },
    'GET /server/goodsEvaluate/isEvaluated': ({ data, member }) => ({
      state: studio.use(orders).findLine(member(), data.order_goods_id).line.evaluated ? 1 : 0,
    }),
    'POST /server/goodsEvaluate/add': ({ data, member }) => {
      const { order, line } = studio.use(orders).findLine(member(), data.order_goods_id);
      const score = Number(data.score);
      if (line.evaluated || !canEvaluate(order)) throw new Refusal(1, '该商品不能评价');
      if (!(score >= 1 && score <= 5)) throw new Refusal(1, '请选择评分');
      line.evaluated = true;
      const images = [data.images ?? []].flat().map(text);
      written.add(member(), line.sku.goods, line.id, { score, content: text(data.content), images });
    },
    'POST /server/goodsEvaluate/append': ({ data, member }) => {
      const found = written.by(member()).find(one => one.orderGoodsId === Number(data.order_goods_id));
      if (!found || found.additional_time) throw new Refusal(1, '该商品不能追评');
      found.additional_content = text(data.additional_content);
      found.additional_time = now();
    },
  };
};

export default goodsCollect;
