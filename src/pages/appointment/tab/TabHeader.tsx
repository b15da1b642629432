/*
 * Lays out the tab's top bar, with the store picker at the left, after a back arrow where `onBack`
 * is given, and the reminder and the way to the member's bookings at the right. The caller hands
 * in the picker as a finished element and the bookings as they were read; the header itself only
 * derives the pill's group from them.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackArrow, NavHeader } from '@/components/header/NavHeader';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useMinute } from '@/components/useTime';
import type { AppointmentBooking } from '../shared/api/records';
import { INK } from '../shared/ui/colors';
import { appointmentTransparentHeaderProps } from '../shared/ui/pageStyle';
import { BookingReminderPill } from './BookingReminderPill';
import { type BookingReminderGroup, buildBookingReminderGroup } from './reminder';

interface Props {
  storePicker: ReactElement;
  /** Goes back, on a screen of its own. */
  onBack?: () => void;
  /** The member's next ones, of which the most pressing is shown. */
  reminder: { bookings: AppointmentBooking[]; loading: boolean };
  /**
   * Gets the same group that the pill showed when it was pressed.
   */
  onOpenReminder: (group: BookingReminderGroup) => void;
  onOpenMyBookings: () => void;
}

export function TabHeader({ storePicker, onBack, reminder, onOpenReminder, onOpenMyBookings }: Props) {
  // The time goes in beside the bookings, so the same bookings can give another group later. As a
  // hook, `useMinute` has to be called on every render, outside any condition.
  const group = buildBookingReminderGroup(reminder.bookings, useMinute());
  return (
    <NavHeader
      pageTitle="约课"
      {...appointmentTransparentHeaderProps}
      wrapperStyle={styles.header}
      style={styles.bar}
      title={
        <View style={styles.row}>
          <View style={styles.left}>
            {onBack && <BackArrow onPress={onBack} />}
            {storePicker}
          </View>
          <View style={styles.right}>
            <BookingReminderPill group={group} loading={reminder.loading} onPress={onOpenReminder} />
            <Press
              hitSlop={{ top: 8, bottom: 8, right: 16 }}
              onPress={onOpenMyBookings}
              style={styles.mine}
              pressedStyle={styles.pressed}
            >
              <Text style={styles.mineText}>我的预约</Text>
            </Press>
          </View>
        </View>
      }
    />
  );
}

/**
 * The automatic height of `bar` lets the header grow when `row` wraps into two lines of 36. The
 * automatic left margin of `right` keeps that part at the right edge on either line.
 */
const styles = StyleSheet.create({
  header: { marginTop: 4, marginBottom: 6 },
  bar: { height: 'auto' },
  // Beside a long store name there may be no room for the rest.
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16 },
  left: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', height: 36 },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  mine: { height: 36, justifyContent: 'center', paddingLeft: 10 },
  pressed: { opacity: 0.6 },
  mineText: { color: INK, fontSize: 14, fontWeight: '500' },
});
