/*
 * Draws one line of an order as a picture beside its title, spec, price and count. Nothing in it
 * can be pressed, and it takes plain values instead of a cart record, so the caller picks the
 * fields.
 */
import { StyleSheet, View } from 'react-native';
import { Tags } from '@/components/goods/goodsItem';
import { TagText } from '@/components/goods/TagText';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { LinePrice } from '@/components/price/LinePrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { Amount } from '@/services/goodsRecords';

interface Props {
  img: string;
  title: string;
  /**
   * Left out or empty, it takes up no line.
   */
  spec?: string;
  num: number;
  /**
   * Shown as given, not multiplied by `num`, which stands beside it as "x2" for two pieces.
   */
  price: Amount;
  /** Struck through, unless it is 0. */
  linePrice?: Amount;
  /**
   * Passed to `Tags.forTitle` as 1 or 0, whose tags are drawn together with the title.
   */
  isOverseas?: boolean;
}

/** A line of an order that is being made. */
export const CartOrderFillGoodsItem = ({
  img,
  title,
  spec,
  num,
  price,
  linePrice = 0,
  isOverseas = false,
}: Props) => (
  <View style={styles.row}>
    <ThemeFastImage source={{ uri: img }} style={styles.picture} />
    <View style={styles.texts}>
      <TagText
        tags={Tags.forTitle({ is_overseas: isOverseas ? 1 : 0 })}
        content={title}
        numberOfLines={2}
        contentLineHeight={20}
        contentTextStyle={styles.title}
      />
      {!!spec && (
        <Text numberOfLines={2} style={styles.spec}>
          {written(spec)}
        </Text>
      )}
      <View style={styles.foot}>
        <GoodsPrice price={price} fontSize={16} />
        <LinePrice price={linePrice} />
        <Text style={styles.num}>{`x${num}`}</Text>
      </View>
    </View>
  </View>
);

/**
 * `texts` takes the width beside the picture. `foot` fills the height that title and spec leave
 * and aligns to its end, so the prices sit at the bottom, and the automatic left margin of `num`
 * pushes the count to the right edge however wide the prices are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 14, backgroundColor: colors.white },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.text, fontSize: 14 },
  spec: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingTop: 2 },
  num: { marginLeft: 'auto', color: colors.second, fontSize: 13 },
});
