/*
 * Gets suggested goods through useOwnRows and draws them in the two-column layout; with another
 * layout_style, or none, nothing is drawn.
 */
import { goodsService } from '@/services/goods';
import type { GoodsRecord } from '@/services/goodsRecords';
import type { PageWidgetProps } from '../renderer/contract';
import { GoodsRows } from '../rows/GoodsRows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

const TWO_COLUMNS = 1;

/** Goods that the member may like. */
export default function GoodsGuessLike(props: PageWidgetProps<RowOptions, GoodsRecord[]>) {
  const { layout_style } = props.payload.options ?? {};
  // A hook has to run at each render, so it stands before the layout is checked.
  const goods = useOwnRows(props, goodsService.likeGoods, {
    query: { type: 1 },
  });
  return (
    layout_style === TWO_COLUMNS && <GoodsRows goods={goods} layout={layout_style} hidden={props.hidden} />
  );
}
