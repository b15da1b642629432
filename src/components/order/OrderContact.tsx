/*
 * Draws a full-width row with an icon and the words for customer service, and leaves what a tap
 * does to the caller's onPress.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

export const OrderContact = ({ onPress }: { onPress?: () => void }) => (
  <Press onPress={onPress} style={styles.row}>
    <LucideIcon name="message1" size={20} color={colors.second} />
    <Text style={styles.text}>联系客服</Text>
  </Press>
);

/**
 * The minimum height keeps the row easy to hit, and it can still grow with larger text. The
 * hairline parts it from what stands above.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { color: colors.text, fontSize: 14 },
});
