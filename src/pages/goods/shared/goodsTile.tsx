import { GOODS_GAP, GOODS_SIDE, GoodsCard } from '@/components/goods/GoodsCard';
import { withPayable } from '@/components/goods/goodsItem';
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
export const goodsTile = ({ item, index }: Tile) => (
  <GoodsCard goods={item} shape="tile" style={place(index)} />
);

/** With the usual price and the goods' tags, led by the part of the price that points can pay. */
export const pointsTile = ({ item, index }: Tile) => (
  <GoodsCard goods={withPayable(item)} style={place(index)} />
);
