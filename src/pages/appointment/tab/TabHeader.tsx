import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BackArrow, NavHeader } from '@/components/header/NavHeader';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useMinute } from '@/components/useTime';
import type { AppointmentBooking } from '../shared/api/records';
import { INK } from '../shared/ui/colors';
import { appointmentTransparentHeaderProps } from '../shared/ui/pageStyle';
import { BookingReminderPill } from './BookingReminderPill';
import { type BookingReminderGroup, buildBookingReminderGroup } from './reminder';

const INSET = 16;

interface Props {
  storePicker: ReactElement;
  /** Goes back, on a screen of its own. */
  onBack?: () => void;
  /** The member's next ones, of which the most pressing is shown. */
  reminder: { bookings: AppointmentBooking[]; loading: boolean };
  onOpenReminder: (group: BookingReminderGroup) => void;
  onOpenMyBookings: () => void;
}

export function TabHeader({ storePicker, onBack, reminder, onOpenReminder, onOpenMyBookings }: Props) {
  const group = buildBookingReminderGroup(reminder.bookings, useMinute());
  const { width } = useWindowDimensions();
  const rightWidth = group || reminder.loading ? 196 : 86;
  return (
    <NavHeader
      {...appointmentTransparentHeaderProps}
      contentHeight={36}
      wrapperStyle={styles.header}
      horizontalInset={INSET}
      // A long store name must not run under the reminder.
      leftWidth={Math.min(230, width - 2 * INSET - rightWidth)}
      rightWidth={rightWidth}
      left={
        <View style={styles.left}>
          {onBack && <BackArrow onPress={onBack} />}
          <View style={styles.store}>{storePicker}</View>
        </View>
      }
      right={
        <>
          <BookingReminderPill group={group} loading={reminder.loading} onPress={onOpenReminder} />
          <Press
            hitSlop={{ top: 8, bottom: 8, right: INSET }}
            onPress={onOpenMyBookings}
            style={styles.mine}
            pressedStyle={styles.pressed}
          >
            <Text style={styles.mineText}>我的预约</Text>
          </Press>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 4, marginBottom: 6 },
  left: { flexDirection: 'row', alignItems: 'center' },
  store: { flexShrink: 1 },
  mine: { height: 36, justifyContent: 'center', paddingLeft: 10 },
  pressed: { opacity: 0.6 },
  mineText: { color: INK, fontSize: 14, fontWeight: '500' },
});
