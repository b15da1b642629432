import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AppointmentBooking } from '../shared/api/records';
import { formatHourWithUnit, localizeAppointmentText } from '../shared/rules/texts';
import type { MemberAction } from '../shared/rules/writeKeys';
import { formatDateTime } from '../shared/time/formatDateTime';
import { appointmentDisplayInstant } from '../shared/time/time';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { BookingActions } from './BookingActions';
import { type BookingBucket, bookingBucket, bookingBucketTitle } from './bookingFilters';
import { bookingTitle, checkInTime } from './bookingRules';
import { RescheduleNotice } from './RescheduleNotice';

const TONES: Record<BookingBucket, { backgroundColor: string; color: string }> = {
  pendingReschedule: { backgroundColor: '#FFF7ED', color: '#C2410C' },
  waitlisted: { backgroundColor: '#FEF3C7', color: '#B45309' },
  history: { backgroundColor: '#F3F4F6', color: '#6B7280' },
  upcoming: { backgroundColor: '#ECFDF5', color: '#059669' },
};

interface Props {
  booking: AppointmentBooking;
  busy: boolean;
  onOpen: (booking: AppointmentBooking) => void;
  onAction: (action: MemberAction, booking: AppointmentBooking) => void;
}

export const BookingCard = memo(({ booking, busy, onOpen, onAction }: Props) => {
  const { startAt, startAtLocal, timeZone, teacherName, teacherAvatarUrl, roomName, hourCost } = booking;
  const start = formatDateTime(
    appointmentDisplayInstant(startAt || startAtLocal, timeZone),
    'YYYY-MM-DD HH:mm',
  );
  const policy = checkInTime(booking) || localizeAppointmentText(booking.cancelPolicyText);
  return (
    <View style={styles.card}>
      {/* Under the texts, so that the buttons stay buttons of their own, also for screen readers. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${bookingTitle(booking)} ${start}`}
        onPress={() => onOpen(booking)}
        style={({ pressed }) => [styles.under, pressed && styles.pressed]}
      />
      <View pointerEvents="none" style={styles.head}>
        <View style={styles.fill}>
          <Text style={styles.title}>{bookingTitle(booking)}</Text>
          <Text style={styles.time}>{start}</Text>
        </View>
        <Text style={[styles.tag, TONES[bookingBucket(booking)]]}>{bookingBucketTitle(booking)}</Text>
      </View>
      <View pointerEvents="none" style={styles.row}>
        <Text style={styles.label}>老师/场地</Text>
        <AppointmentAvatar name={teacherName} uri={teacherAvatarUrl} size={16} />
        <Text numberOfLines={1} style={styles.value}>
          {teacherName || '老师待定'} · {roomName || '场地待定'}
        </Text>
      </View>
      <View pointerEvents="none" style={styles.row}>
        <Text style={styles.label}>消耗课时</Text>
        <Text style={styles.value}>{formatHourWithUnit(hourCost)}</Text>
      </View>
      {Boolean(booking.proposedStartAt) && (
        <View pointerEvents="none">
          <RescheduleNotice booking={booking} />
        </View>
      )}
      <BookingActions booking={booking} disabled={busy} onAction={onAction} />
      {Boolean(policy) && (
        <Text pointerEvents="none" style={styles.policy}>
          {policy}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginBottom: 12,
    padding: 16,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  under: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  pressed: { backgroundColor: '#F3F4F6' },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  fill: { flex: 1, minWidth: 0 },
  title: { color: '#111827', fontSize: 16, lineHeight: 22, fontWeight: '600' },
  time: { marginTop: 3, color: '#4B5563', fontSize: 14 },
  tag: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    fontSize: 12,
    fontWeight: '600',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { width: 70, color: '#6B7280', fontSize: 13 },
  value: { flexShrink: 1, color: '#111827', fontSize: 13 },
  policy: { color: '#6B7280', fontSize: 12, lineHeight: 17 },
});
