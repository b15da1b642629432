import type { CardGoods } from '@/components/goods/GoodsCard';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { GoodsRows } from '../rows/GoodsRows';

/** Goods that the studio has picked; they come with the page. */
export default function Goods({ payload, hidden }: PageWidgetProps<{ layout_style?: number }, CardGoods[]>) {
  return <GoodsRows goods={listOf(payload.data)} layout={payload.options?.layout_style} hidden={hidden} />;
}
