/*
 * Draws a refund as a card: the goods, the type of refund with its icon, the lines that cardLines
 * derives from the record and the present time, and a button for the details. Lines with an until
 * get a countdown after their text.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { OrderButton } from '@/components/order/OrderButton';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { Countdown } from '@/components/time/Countdown';
import { useMinute } from '@/components/useTime';
import { colors } from '@/config/colors';
import type { RefundRecord } from '@/services/refund';
import { RefundGoodsCard } from './RefundGoodsCard';
import { cardLines, REFUND_TYPES, refundTypeText } from './refundStates';

interface Props {
  /**
   * While it is missing, the card is still drawn, with no state lines and the icon of the types
   * other than money.
   */
  refundInfo?: RefundRecord;
  /**
   * Serves both the card's body and the button, which lies outside the pressable body so that the
   * two are not nested.
   */
  onPress?: () => void;
}

/** One refund of a list. */
export function RefundCard({ refundInfo, onPress }: Props) {
  // Divided by 1000 because cardLines reckons in seconds.
  const now = useMinute() / 1000;
  // Text and until together make each line's key, so a line whose deadline changes is mounted
  // anew, countdown included. Two lines must not agree in both.
  const lines = refundInfo ? cardLines(refundInfo, now) : [];
  const icon = refundInfo?.refund_type === REFUND_TYPES.MONEY ? 'wallet-outline' : 'rotate-ccw';
  return (
    <View style={styles.card}>
      <Press onPress={onPress}>
        <RefundGoodsCard
          goodsTitle={refundInfo?.goods_title}
          goodsImg={refundInfo?.goods_img}
          goodsSpec={refundInfo?.goods_spec_string}
          goodsNum={refundInfo?.goods_num}
        />
        <View style={styles.state}>
          <LucideIcon name={icon} size={14} color={colors.brand} />
          <Text style={styles.type}>{refundTypeText(refundInfo?.refund_type)}</Text>
          {lines.map(({ text, until }) => (
            <View key={`${text}${until}`} style={styles.line}>
              <Text style={styles.text}>{text}</Text>
              {until !== undefined && (
                <Countdown
                  until={until}
                  format="dd天hh时mm分"
                  numStyle={styles.text}
                  symbolStyle={styles.text}
                />
              )}
            </View>
          ))}
        </View>
      </Press>
      <View style={styles.foot}>
        <OrderButton text="查看详情" onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: colors.white },
  state: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  type: { marginRight: 6, color: colors.text, fontSize: 13, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: colors.second, fontSize: 13 },
  foot: { alignItems: 'flex-end', paddingHorizontal: 16, paddingVertical: 12 },
});
