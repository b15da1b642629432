/*
 * Shows the goods of a refund under a heading, in a row that can be pressed. It reads them
 * straight from the record, which must therefore be loaded before this is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { RefundRecord } from '@/services/refund';

interface Props {
  refundInfo: RefundRecord;
  /**
   * Called for a press anywhere on the row, picture included, but not on the heading.
   */
  onGoods?: () => void;
}

/** The refunded goods; a tap leads to them. */
export const RefundGoodsInfo = ({ refundInfo, onGoods }: Props) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={styles.heading}>
      退款信息
    </Text>
    <Press onPress={onGoods} style={styles.row}>
      <ImageCache source={{ uri: refundInfo.goods_img }} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {written(refundInfo.goods_title)}
        </Text>
        <View style={styles.line}>
          <Text style={[styles.small, styles.spec]}>{written(refundInfo.goods_spec_string)}</Text>
          <Text style={styles.small}>{`x ${refundInfo.goods_num}`}</Text>
        </View>
      </View>
    </Press>
  </View>
);

/**
 * A title of one line needs 20 + 4 + 17 = 41 of the picture's 60, and the space left over goes
 * between title and specification, which so ends level with the picture. The specification takes
 * the free width even when empty, which keeps the number at the right edge.
 */
const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: colors.white },
  heading: { color: colors.text, fontSize: 16, fontWeight: '600' },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 60, height: 60, borderRadius: 6 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20 },
  line: { flexDirection: 'row', gap: 12 },
  spec: { flex: 1 },
  small: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
});
