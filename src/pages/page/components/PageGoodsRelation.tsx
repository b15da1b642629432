import type { CardGoods } from '@/components/goods/GoodsCard';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { GoodsByLayout } from '../rows/GoodsByLayout';

/** Goods that the studio sets beside others; they come with the page, at their usual price. */
export default function PageGoodsRelation({
  payload,
  hidden,
}: PageWidgetProps<{ layout_style?: number }, CardGoods[]>) {
  const goods = listOf(payload.data).map(({ id, title, img, price, line_price }) => ({
    id,
    title,
    img,
    price,
    line_price,
  }));
  return (
    <GoodsByLayout goods={goods} layout={payload.options?.layout_style} hidden={hidden} more={priceOnly} />
  );
}

const priceOnly = () => ({ note: false });
