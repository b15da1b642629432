import { GOODS_GAP, GOODS_SIDE, GoodsCard } from '@/components/goods/GoodsCard';
import { Ratio } from '@/components/goods/goodsItem';
import type { GoodsRecord } from '@/services/goodsRecords';

interface Tile {
  item: GoodsRecord;
  index: number;
}

const place = (index: number) => ({
  marginBottom: GOODS_GAP,
  ...(index % 2 === 0 ? { marginLeft: GOODS_SIDE, marginRight: GOODS_GAP } : {}),
});

/** Draws the rows of a `FlatListCom` of goods with `numColumns={2}`. */
export const goodsTile = ({ item, index }: Tile) => <GoodsCard goods={item} style={place(index)} />;

/** The same, led by the part of the price that points can pay. */
export function pointsTile({ item, index }: Tile) {
  const ratio = item.extend?.points_exchange_ratio ?? 0;
  if (!(Number(ratio) > 0)) return goodsTile({ item, index });
  const payable = { ...POINTS, title: `可抵扣${Ratio.simple(ratio)}%` };
  return goodsTile({ item: { ...item, tags: [payable, ...(item.tags ?? [])] }, index });
}

const POINTS = { background_color: '#FCF7F0', font_color: '#ac8356', border_color: '#EBD9C3' };
