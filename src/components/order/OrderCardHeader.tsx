/*
 * Draws the top line of an order card: the order number with a tag for its activity on the left,
 * its state on the right. Both texts come from orderTexts, except that a payment being confirmed
 * takes the place of the state.
 */
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/components/goods/Tag';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { OrderRecord } from '@/services/order';
import type { Flag } from './OrderActions';
import { activityText, orderStateText } from './orderTexts';

interface Props {
  sn?: string;
  state?: number;
  /** The order can still be paid. */
  showPayBtn?: Flag;
  /**
   * Partial and optional, so a caller that knows neither field can leave it out; then no tag is
   * drawn and the state text stands.
   */
  orderInfo?: Partial<Pick<OrderRecord, 'marketing_activity' | 'isConfirming'>>;
}

/**
 * The flag is made a boolean for orderStateText, where it matters only to an unpaid order: state
 * 10 reads 等待付款 with it and 已超时 without it.
 */
export function OrderCardHeader({ sn = '', state, showPayBtn, orderInfo }: Props) {
  const activity = activityText(orderInfo?.marketing_activity);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Text numberOfLines={1} style={styles.sn}>
          单号：{sn}
        </Text>
        {!!activity && <Tag text={activity} style={styles.tag} />}
      </View>
      <Text style={styles.state}>
        {orderInfo?.isConfirming ? '付款确认中' : orderStateText(state, !!showPayBtn)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 14,
  },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  sn: { flexShrink: 1, color: colors.second, fontSize: 13 },
  tag: { borderWidth: 0.5, borderColor: colors.brand, color: colors.brand, backgroundColor: colors.white },
  state: { color: colors.brand, fontSize: 13 },
});
