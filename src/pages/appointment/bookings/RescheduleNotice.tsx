/*
 * Tells how a proposed new time stands: a title for its state, a sentence with the times and,
 * while an answer is awaited, the time left. The wording comes from the booking rules, so this
 * part only decides which lines appear.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import type { AppointmentBooking } from '../shared/api/records';
import { rescheduleStateText } from '../shared/rules/states';
import { rescheduleCountdown, rescheduleDescription } from './bookingRules';

/** What has become of a new time that the store has proposed. */
export function RescheduleNotice({ booking }: { booking: AppointmentBooking }) {
  // Can be empty, in which case the title line is left out and the sentence stands alone.
  const title = rescheduleStateText(booking.rescheduleState);
  // useTime supplies the current time. Any state but pending gives '', so a confirmed or expired
  // change has no countdown.
  const countdown = useTime(now => rescheduleCountdown(booking, now));
  return (
    <View style={styles.card}>
      {Boolean(title) && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.text}>{rescheduleDescription(booking)}</Text>
      {Boolean(countdown) && <Text style={styles.countdown}>{countdown}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 14, borderRadius: 14, backgroundColor: '#FFF7ED' },
  title: { color: '#C2410C', fontSize: 15, fontWeight: '600' },
  text: { color: '#7C2D12', fontSize: 13, lineHeight: 20 },
  countdown: { color: '#C2410C', fontSize: 13, fontWeight: '600' },
});
