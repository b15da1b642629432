/*
 * A pressable row whose text comes from the caller; it holds no state, and the press is passed
 * straight on.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/** Says which SKU is chosen, and opens the picker. */
export const GoodsCurrentSku = ({ content, onPress }: { content: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.row}>
    <Text style={styles.label}>已选</Text>
    <Text style={styles.content}>{content}</Text>
    <LucideIcon name="more-vertical" size={18} color={colors.faint} />
  </Press>
);

/**
 * `minHeight` instead of a fixed height lets a long choice wrap and the row grow, while `flex: 1`
 * on the content keeps the icon at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    marginTop: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  label: { color: colors.text, fontSize: 14, fontWeight: '600' },
  content: { flex: 1, color: colors.text, fontSize: 14, lineHeight: 20 },
});
