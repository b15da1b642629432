/*
 * Draws a vertical timeline of three ticked steps for a refund, each with a title and the moment
 * it happened. Two times of the record are made into a list of steps, and that list into rows;
 * nothing is fetched or kept in state. The refund's state isn't looked at, so the steps show as
 * done whatever it is, and the caller has to decide when that is true.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { TimeFormat } from '@/components/time/TimeFormat';
import { colors } from '@/config/colors';
import type { RefundRecord } from '@/services/refund';

/** The way of a refund that has come to its end. */
export function RefundStateSteps({ refundInfo }: { refundInfo: RefundRecord }) {
  const { create_time, handle_time } = refundInfo;
  // The record has a single handling time, so the second and third steps show the same moment. The
  // titles serve as React keys and must stay distinct.
  const steps = [
    { title: '买家退款', time: create_time },
    { title: '商家受理', time: handle_time },
    { title: '退款成功', time: handle_time },
  ];
  return (
    <View style={styles.steps}>
      {steps.map(({ title, time }, index) => (
        <View key={title} style={styles.step}>
          <View style={styles.rail}>
            <View style={styles.mark}>
              <LucideIcon name="check" size={16} color={colors.white} />
            </View>
            {index < steps.length - 1 && <View style={styles.line} />}
          </View>
          <View>
            <Text style={styles.title}>{title}</Text>
            <TimeFormat value={time} style={styles.time} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The steps share the fixed height equally through `flex: 1`: (210 - 14) / 3 is about 65 for each,
 * and the line fills what the mark of 24 leaves.
 */
const styles = StyleSheet.create({
  steps: { height: 210, paddingTop: 14 },
  step: { flex: 1, flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.brand,
  },
  line: { flex: 1, width: 2, backgroundColor: colors.brand },
  title: { color: colors.text, fontSize: 14, lineHeight: 22, fontWeight: '600' },
  time: { color: colors.quiet, fontSize: 12, lineHeight: 18 },
});
