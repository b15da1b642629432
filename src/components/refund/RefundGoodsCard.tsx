/*
 * Shows the picture, title, specification and number of the refunded goods from plain props, so it
 * can be drawn before a record is there.
 */
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';

interface Props {
  goodsTitle?: string;
  goodsImg?: string;
  /**
   * Left out when empty. The double negation matters: a bare empty string would end up as a child
   * of a View, and React Native wants text inside Text.
   */
  goodsSpec?: string;
  /**
   * The empty default keeps "undefined" from being written after the "x".
   */
  goodsNum?: number | string;
}

/** The goods that a refund is about. */
export const RefundGoodsCard = ({ goodsTitle, goodsImg, goodsSpec, goodsNum = '' }: Props) => (
  <View style={styles.row}>
    <ImageCache source={{ uri: goodsImg }} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {written(goodsTitle)}
      </Text>
      {!!goodsSpec && <Text style={styles.spec}>{written(goodsSpec)}</Text>}
      <Text style={styles.spec}>{`x ${goodsNum}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: colors.white },
  picture: { width: 60, height: 60, borderRadius: 6 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20 },
  spec: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
});
