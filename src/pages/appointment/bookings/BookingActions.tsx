import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import type { AppointmentBooking } from '../shared/api/records';
import type { MemberAction } from '../shared/rules/writeKeys';
import { BODY, INK } from '../shared/ui/colors';
import { offeredActions } from './bookingRules';

interface Props {
  booking: AppointmentBooking;
  disabled: boolean;
  onAction: (action: MemberAction, booking: AppointmentBooking) => void;
  /** Buttons that share the width of the screen. */
  wide?: boolean;
}

/** The buttons for what the member can do with a booking; nothing where that is nothing. */
export function BookingActions({ booking, disabled, onAction, wide = false }: Props) {
  const actions = offeredActions(booking);
  if (actions.length === 0) return null;
  return (
    <View pointerEvents="box-none" style={styles.row}>
      {actions.map(({ action, text, primary }) => (
        <Press
          key={action}
          disabled={disabled}
          onPress={() => onAction(action, booking)}
          style={[styles.button, wide && styles.wide, primary && styles.primary, disabled && styles.faint]}
          pressedStyle={styles.faint}
        >
          <Text style={[styles.text, wide && styles.wideText, primary && styles.primaryText]}>{text}</Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10 },
  button: {
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 19,
    borderWidth: 1,
    borderColor: '#D1D5DB',
    backgroundColor: '#FFFFFF',
  },
  wide: { flex: 1, minHeight: 50, borderRadius: 25 },
  primary: { borderColor: INK, backgroundColor: INK },
  faint: { opacity: 0.5 },
  text: { color: BODY, fontSize: 14, fontWeight: '600' },
  wideText: { fontSize: 16 },
  primaryText: { color: '#FFFFFF' },
});
