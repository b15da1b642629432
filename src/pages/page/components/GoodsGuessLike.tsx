import { goodsService } from '@/services/goods';
import type { GoodsRecord } from '@/services/goodsRecords';
import type { PageWidgetProps } from '../shared/contract';
import { GoodsRows } from '../shared/GoodsRows';
import { type RowOptions, useOwnRows } from '../shared/useOwnRows';

interface Options extends RowOptions {
  layout_style?: number;
  goods_display_num?: number;
}

const TWO_COLUMNS = 1;

/** Goods that the member may like. */
export default function GoodsGuessLike(props: PageWidgetProps<Options, GoodsRecord[]>) {
  const { layout_style, goods_display_num = 0 } = props.payload.options ?? {};
  const goods = useOwnRows(props, goodsService.likeGoods, {
    display: goods_display_num,
    paged: true,
    query: { type: 1 },
  });
  return (
    layout_style === TWO_COLUMNS && <GoodsRows goods={goods} layout={layout_style} hidden={props.hidden} />
  );
}
