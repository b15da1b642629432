/*
 * Draws one line of a ledger: title and time on the left, the signed amount on the right. The sign
 * is set apart from the digits, so it is worked out first and any minus in the amount itself is
 * then removed.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { Amount } from '@/services/goodsRecords';
import { dateTime } from '@/utils/time';

interface Props {
  title: string;
  /** Unix seconds. */
  time: number;
  /**
   * May be a number or a text, hence the conversions. Without isIncome its own sign decides:
   * '-5.00' becomes '- 5.00' and 12 becomes '+ 12'. A given isIncome, false included, takes
   * precedence.
   */
  amount: Amount;
  /** Where the sign of the amount doesn't tell it. */
  isIncome?: boolean;
}

/** What has moved the member's money or coins, and by how much. */
export const LedgerRow = ({ title, time, amount, isIncome }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.time}>{dateTime(time)}</Text>
    </View>
    <Text style={[styles.amount, Number(amount) < 0 && styles.spent]}>
      {`${(isIncome ?? Number(amount) > 0) ? '+' : '-'} ${String(amount).replace('-', '')}`}
    </Text>
  </View>
);

/**
 * The row puts spent after amount in its style list, so for a negative amount it replaces the
 * colour and leaves size and weight alone. The title gives way to a long amount because texts
 * takes just the room that is left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6 },
  title: { color: colors.text, fontSize: 15, fontWeight: '600' },
  time: { color: colors.quiet, fontSize: 12, fontVariant: ['tabular-nums'] },
  amount: {
    color: colors.brand,
    fontSize: 17,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
  },
  spent: { color: colors.text },
});
