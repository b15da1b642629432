import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import {
  type CardGoods,
  GOODS_GAP,
  GOODS_SIDE,
  GoodsCard,
  GoodsCardPlaceholder,
  type GoodsCardProps,
  type GoodsShape,
} from '@/components/goods/GoodsCard';

interface Arrangement {
  shape: GoodsShape;
  columns: number;
  horizontal?: boolean;
}

/** By the layout that the page editor has set. */
const arrangements: Record<number, Arrangement> = {
  1: { shape: 'half', columns: 2 },
  2: { shape: 'whole', columns: 1 },
  3: { shape: 'slim', columns: 1, horizontal: true },
  4: { shape: 'row', columns: 1 },
  5: { shape: 'third', columns: 3 },
};

export interface GoodsRowsProps<Goods extends CardGoods> {
  /** Undefined until they are loaded. */
  goods: Goods[] | undefined;
  layout: number | undefined;
  hidden?: boolean;
  /** What a card shows beyond its goods. */
  more?: (goods: Goods) => Partial<GoodsCardProps>;
}

/** The goods of a block. Only those near the view are drawn, however many the block has loaded. */
export function GoodsRows<Goods extends CardGoods>({
  goods,
  layout,
  hidden,
  more,
}: GoodsRowsProps<Goods>): ReactNode {
  const arrangement = arrangements[layout ?? 0];
  if (!arrangement || goods?.length === 0) return null;
  const { shape, columns, horizontal } = arrangement;
  if (!goods) {
    return (
      <View style={[styles.rows, styles.waiting]}>
        {Array.from({ length: horizontal ? 4 : columns }, (_, place) => (
          <GoodsCardPlaceholder key={place} shape={shape} />
        ))}
      </View>
    );
  }
  const draw = ({ item }: { item: Goods }) => (
    <GoodsCard
      goods={item}
      shape={shape}
      hidden={hidden}
      style={columns === 1 && styles.apart}
      {...more?.(item)}
    />
  );
  return horizontal ? (
    <FlatList
      horizontal
      data={goods}
      keyExtractor={keyOf}
      renderItem={draw}
      initialNumToRender={4}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.rows, styles.line]}
    />
  ) : (
    // Within the page's own list this one has no container to be styled.
    <View style={styles.rows}>
      <FlatList
        data={goods}
        keyExtractor={keyOf}
        renderItem={draw}
        numColumns={columns}
        columnWrapperStyle={columns > 1 && [styles.line, styles.apart]}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={6}
      />
    </View>
  );
}

const keyOf = ({ id }: CardGoods, index: number) => `${id}_${index}`;

const styles = StyleSheet.create({
  rows: { paddingHorizontal: GOODS_SIDE, paddingTop: GOODS_GAP },
  waiting: { flexDirection: 'row', gap: GOODS_GAP, overflow: 'hidden' },
  line: { gap: GOODS_GAP },
  apart: { marginBottom: GOODS_GAP },
});
