/*
 * Draws one wrapping row of four short promises, each behind the same small icon. It takes no
 * props and keeps no state, so the row is the same wherever it is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/**
 * The text doubles as the React key, so no two entries may be equal.
 */
const promises = ['7天无理由退换货', '正品保证', '专属客服', '无忧退款'];

/** What the shop promises for every goods. */
export const GoodsSecurity = () => (
  <View style={styles.row}>
    {promises.map(promise => (
      <View key={promise} style={styles.promise}>
        <LucideIcon name="Safety" size={14} color="#C59A5B" />
        <Text style={styles.text}>{promise}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 6,
    paddingHorizontal: 15,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  promise: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: colors.quiet, fontSize: 11 },
});
