/*
 * Draws the head of a goods sold at its usual price: prices, points tags, share button, stock and
 * sales. It fills the slots of GoodsHead from the goods record alone.
 */
import { Ratio } from '@/components/goods/goodsItem';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { LinePrice } from '@/components/price/LinePrice';
import { NB } from '@/components/price/NB';
import type { GoodsPointsMall, GoodsRecord } from '@/services/goodsRecords';
import { GoodsHead } from '../shared/GoodsHead';
import { ShareGoods } from '../shared/ShareGoods';
import { salesOf } from './goodsView';

/**
 * The two tags are independent: `state` governs only the deduction, so points can be returned even
 * when none can be spent.
 */
function pointsTags({ state, exchange_ratio, reward_ratio = 0 }: GoodsPointsMall): string[] {
  return [
    ...(state === 1 ? [`积分可抵扣${Ratio.simple(exchange_ratio)}%`] : []),
    ...(Number(reward_ratio) > 0 ? [`返${Ratio.simple(reward_ratio)}%积分`] : []),
  ];
}

/**
 * The line price is cut to whole yuan before the test, so 0.99 stays hidden and 1.50 is shown; a
 * missing one gives NaN, which isn't above zero either. Missing stock reads as 0.
 */
export const OrdinaryHead = ({ goods }: { goods: GoodsRecord }) => (
  <GoodsHead
    goods={goods}
    tags={goods.points_mall ? pointsTags(goods.points_mall) : []}
    price={
      <>
        <GoodsPrice price={goods.price} fontSize={26} />
        {Math.trunc(Number(goods.line_price)) > 0 && <LinePrice price={goods.line_price} fontSize={14} />}
        <NB price={goods.price} iconSize={14} fontStyle={{ fontSize: 13 }} />
      </>
    }
    action={
      <ShareGoods
        path={`/pages/goods/detail/index?id=${goods.id}`}
        title={goods.title}
        img={goods.img}
        size="w_500,h_400"
      />
    }
    foot={[`库存 ${goods.stock ?? 0}`, `销量 ${salesOf(goods)}`]}
  />
);
