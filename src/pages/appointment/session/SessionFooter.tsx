/*
 * Stacks the main button of a session page under an optional link to the booking and an optional
 * hint.
 */
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { Text } from '@/components/Text';
import { tx } from '@/i18n/tx';
import { BODY } from '../shared/ui/colors';

interface Props {
  /**
   * Goes through tx here, so callers hand it over as it is.
   */
  label: string;
  /**
   * Holds back the button alone; the link above it still answers a press.
   */
  disabled: boolean;
  onPress: () => void;
  /** Leads to the booking where the button does something else. */
  onOpenBooking?: () => void;
  /** Stands above the button. */
  hint?: string;
}

export const SessionFooter = ({ label, disabled, onPress, onOpenBooking, hint }: Props) => (
  <View style={styles.footer}>
    {onOpenBooking && (
      <Text accessibilityRole="link" onPress={onOpenBooking} style={styles.link}>
        查看预约与取消规则
      </Text>
    )}
    {hint && <Text style={styles.hint}>{hint}</Text>}
    <MainButton label={tx(label)} disabled={disabled} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: 10 },
  link: {
    paddingVertical: 4,
    color: BODY,
    fontSize: 14,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  hint: { color: '#B45309', fontSize: 13, textAlign: 'center' },
});
