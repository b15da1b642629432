import type { CardGoods } from '@/components/goods/GoodsCard';
import { GoodsPages } from './GoodsPages';
import { GoodsRows, type GoodsRowsProps } from './GoodsRows';

const PAGES = 3;
const IN_ROWS = [1, 2, 4];

/** The goods of a block whose third layout turns them three by three; it has no others than these four. */
export function GoodsByLayout<Goods extends CardGoods>(props: GoodsRowsProps<Goods>) {
  const { goods, layout = 0, hidden = false, more } = props;
  if (IN_ROWS.includes(layout)) return <GoodsRows {...props} />;
  return layout === PAGES && goods?.length ? <GoodsPages goods={goods} hidden={hidden} more={more} /> : null;
}
