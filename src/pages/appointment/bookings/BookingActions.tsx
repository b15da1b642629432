/*
 * Turns the rules' answer for one booking into a row of buttons. offeredActions gives the actions
 * in display order, and a press only hands the action and the booking back to the caller, which
 * does the writing. A booking with nothing to offer renders null, so no empty row adds a gap to
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { SmallButton } from '@/components/SmallButton';
import type { AppointmentBooking } from '../shared/api/records';
import type { MemberAction } from '../shared/rules/writeKeys';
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
  // The row lets touches between its buttons fall through to what lies below, which on the card is
  // the area that opens the booking.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      {actions.map(({ action, text, primary }) => {
        // Both layouts share these props, so wide changes the look and not the behaviour.
        const button = { label: text, disabled, onPress: () => onAction(action, booking) };
        if (!wide) return <SmallButton key={action} kind={primary ? 'main' : 'line'} {...button} />;
        return (
          <View key={action} style={styles.wide}>
            <MainButton quiet={!primary} {...button} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10 },
  wide: { flex: 1 },
});
