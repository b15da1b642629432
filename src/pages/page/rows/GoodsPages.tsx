/*
 * Cuts the goods into groups of three and gives each group a page of the swiper, with its cards in
 * a row. `hidden` both stops the pages from turning and is handed on to each card. What `more`
 * returns is spread last, so it can replace any of the card's other props, such as `shape`.
 */
import { StyleSheet, View } from 'react-native';
import {
  type CardGoods,
  GOODS_GAP,
  GOODS_SIDE,
  GoodsCard,
  type GoodsCardProps,
} from '@/components/goods/GoodsCard';
import { Swiper } from '@/components/viewer/Swiper';
import { colors } from '@/config/colors';

const ON_A_PAGE = 3;

interface Props<Goods extends CardGoods> {
  goods: Goods[];
  hidden: boolean;
  /** What a card shows beyond its goods. */
  more?: (goods: Goods) => Partial<GoodsCardProps>;
}

/** Goods three by three on pages that turn by themselves. */
export function GoodsPages<Goods extends CardGoods>({ goods, hidden, more }: Props<Goods>) {
  // Rounded up, so the last page may be short: 7 goods make 3 pages, the last with one card. A
  // single page gets no extra space for dots.
  const count = Math.ceil(goods.length / ON_A_PAGE);
  return (
    <Swiper
      loop
      autoplay={!hidden}
      autoplayTimeout={4}
      activeDotColor={colors.brand}
      dotColor="#ccc"
      dotStyle={styles.dot}
      activeDotStyle={styles.dot}
      paginationStyle={styles.dots}
      style={[styles.box, count > 1 && styles.withDots]}
    >
      {Array.from({ length: count }, (_, page) => (
        <View key={page} style={styles.page}>
          {goods.slice(page * ON_A_PAGE, (page + 1) * ON_A_PAGE).map((one, place) => (
            <GoodsCard key={place} goods={one} shape="page" hidden={hidden} {...more?.(one)} />
          ))}
        </View>
      ))}
    </Swiper>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: GOODS_GAP },
  withDots: { paddingBottom: 24 },
  page: { flexDirection: 'row', gap: GOODS_GAP, paddingHorizontal: GOODS_SIDE },
  dots: { bottom: 6 },
  dot: { width: 7, height: 7 },
});
