import { goodsService } from '@/services/goods';
import type { GoodsRecord } from '@/services/goodsRecords';
import type { PageWidgetProps } from '../renderer/contract';
import { GoodsRows } from '../rows/GoodsRows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

interface Options extends RowOptions {
  goods_sort?: number | string;
  brand_ids?: number[];
}

/** Goods of the shop by the studio's choice or its rules. */
export default function GoodsList(props: PageWidgetProps<Options, GoodsRecord[]>) {
  const { layout_style = 1, goods_sort, brand_ids } = props.payload.options ?? {};
  const goods = useOwnRows(props, goodsService.list, {
    query: { goods_sort, brand_ids },
  });
  // Layouts of a newer editor read as two columns.
  const layout = layout_style >= 2 && layout_style <= 5 ? layout_style : 1;
  return <GoodsRows goods={goods} layout={layout} hidden={props.hidden} />;
}
