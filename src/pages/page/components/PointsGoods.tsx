/*
 * Shows goods from the points service in the layout the page asks for. Rows pass through
 * withPayable while they load, so GoodsByLayout receives them ready to draw.
 */
import { withPayable } from '@/components/goods/goodsItem';
import type { GoodsRecord } from '@/services/goodsRecords';
import { pointsGoodsService } from '@/services/pointsMall';
import type { PageWidgetProps } from '../renderer/contract';
import { eachRow } from '../rows/eachRow';
import { GoodsByLayout } from '../rows/GoodsByLayout';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

interface Options extends RowOptions {
  goods_sort?: number | string;
}

/**
 * Built once, so the loader stays the same function between renders. The arrow hands on the goods
 * alone, whatever else eachRow may pass.
 */
const load = eachRow(pointsGoodsService.list, goods => withPayable(goods));

/** Goods whose price coins can partly pay. */
export default function PointsGoods(props: PageWidgetProps<Options, GoodsRecord[]>) {
  const { layout_style, goods_sort } = props.payload.options ?? {};
  const goods = useOwnRows(props, load, {
    most: 200,
    idsAs: 'goods_ids',
    query: { goods_sort },
  });
  return <GoodsByLayout goods={goods} layout={layout_style} hidden={props.hidden} />;
}
