import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { INK } from '../shared/ui/colors';
import { appointmentTransparentHeaderProps } from '../shared/ui/pageStyle';
import { BookingReminderPill } from './BookingReminderPill';
import type { BookingReminderGroup } from './reminder';

const INSET = 16;

interface Props {
  storePicker: ReactElement;
  reminder: { group?: BookingReminderGroup; loading: boolean };
  onOpenReminder: (group: BookingReminderGroup) => void;
  onOpenMyBookings: () => void;
}

export function TabHeader({ storePicker, reminder, onOpenReminder, onOpenMyBookings }: Props) {
  const { width } = useWindowDimensions();
  const rightWidth = reminder.group || reminder.loading ? 196 : 86;
  return (
    <NavHeader
      {...appointmentTransparentHeaderProps}
      contentHeight={36}
      wrapperStyle={styles.header}
      horizontalInset={INSET}
      // A long store name must not run under the reminder.
      leftWidth={Math.min(230, width - 2 * INSET - rightWidth)}
      rightWidth={rightWidth}
      left={storePicker}
      right={
        <>
          <BookingReminderPill {...reminder} onPress={onOpenReminder} />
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
  mine: { height: 36, justifyContent: 'center', paddingLeft: 10 },
  pressed: { opacity: 0.6 },
  mineText: { color: INK, fontSize: 14, fontWeight: '500' },
});
