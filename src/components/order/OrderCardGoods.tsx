/*
 * Draws the goods of an order card in one of two forms, chosen by how many lines there are. A
 * single line gets its picture, title, spec, number and price through OnlyGoods, while two or more
 * become a strip of pictures. In both forms one Press surrounds the content, so a tap anywhere on
 * it calls the same onPress.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { OrderGoodsRecord } from '@/services/order';
import { listOf } from '@/utils/listOf';
import { specText } from './orderTexts';

interface Props {
  /**
   * May be null or missing as well as empty, which is why it goes through listOf before it is
   * taken apart.
   */
  goodsList?: OrderGoodsRecord[] | null;
  onPress?: () => void;
}

/** The goods of an order: the only one with its facts, several by their pictures. */
export function OrderCardGoods({ goodsList, onPress }: Props) {
  // Three lines give one first and two others, so the strip is drawn; one line leaves others
  // empty, so the row is drawn.
  const [first, ...others] = listOf(goodsList);
  // With no goods there is nothing to press either, so the Press is left out too. Below this point
  // first is known to exist.
  if (!first) return null;
  return (
    <Press onPress={onPress} style={others.length > 0 ? styles.strip : styles.row}>
      {others.length > 0 ? (
        [first, ...others].map(line => (
          <ThemeFastImage
            key={line.id}
            source={{ uri: line.goods_img }}
            accessibilityLabel={`${line.goods_title} ${specText(line)}`.trim()}
            style={styles.small}
          />
        ))
      ) : (
        <OnlyGoods goods={first} />
      )}
    </Press>
  );
}

/**
 * The fragment adds no view of its own, so the picture and the texts are laid out directly by the
 * row style of the surrounding Press.
 */
const OnlyGoods = ({ goods }: { goods: OrderGoodsRecord }) => (
  <>
    <ThemeFastImage source={{ uri: goods.goods_img }} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {written(goods.goods_title)}
      </Text>
      <View style={styles.line}>
        <Text style={styles.spec}>{written(specText(goods))}</Text>
        <Text style={styles.num}>{`x${goods.goods_num}`}</Text>
      </View>
      <GoodsPrice price={goods.goods_price} fontSize={14} fontColor={colors.text} />
    </View>
  </>
);

/**
 * The strip neither wraps nor scrolls: pictures that don't fit its width are cut off by the hidden
 * overflow.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  small: { width: 75, height: 75, borderRadius: 6 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingVertical: 4 },
  picture: { width: 78, height: 78, borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  spec: { flex: 1, color: colors.quiet, fontSize: 12, lineHeight: 17 },
  num: { color: colors.second, fontSize: 13 },
});
