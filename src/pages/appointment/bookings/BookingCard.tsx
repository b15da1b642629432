/*
 * Shows one booking as a card that opens it on a press and carries its action buttons. A press
 * area fills the card beneath the content: texts let touches through to it, buttons take their
 * own. Time, tag and policy line are derived from the booking at each render, with no state held
 * here. The reschedule notice appears for any booking with a proposed time, so also for a change
 * already confirmed or expired.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentBooking } from '../shared/api/records';
import { sessionTitle } from '../shared/rules/scheduleRules';
import { formatHourWithUnit, localizeAppointmentText } from '../shared/rules/texts';
import type { MemberAction } from '../shared/rules/writeKeys';
import { formatDateTime } from '../shared/time/formatDateTime';
import { appointmentDisplayInstant } from '../shared/time/time';
import type { Tone } from '../shared/ui/colors';
import { BODY, INK, MUTED, SOFT } from '../shared/ui/colors';
import { pageStyles } from '../shared/ui/pageStyle';
import { Tag } from '../shared/ui/Tag';
import { TeacherLine } from '../shared/ui/TeacherLine';
import { BookingActions } from './BookingActions';
import { type BookingBucket, bookingBucket, bookingBucketTitle } from './bookingFilters';
import { checkInTime } from './bookingRules';
import { RescheduleNotice } from './RescheduleNotice';

/**
 * Typed over every bucket, so a new bucket in bookingFilters does not compile until it has a tone
 * here.
 */
const BUCKET_TONES: Record<BookingBucket, Tone> = {
  pendingReschedule: 'orange',
  waitlisted: 'yellow',
  history: 'grey',
  upcoming: 'green',
};

interface Props {
  booking: AppointmentBooking;
  busy: boolean;
  onOpen: (booking: AppointmentBooking) => void;
  onAction: (action: MemberAction, booking: AppointmentBooking) => void;
}

/**
 * memo compares props by identity: the card renders again when the booking object, busy or either
 * callback is a new value.
 */
export const BookingCard = memo(({ booking, busy, onOpen, onAction }: Props) => {
  const { startAt, startAtLocal, timeZone, hourCost } = booking;
  // startAt goes first and the local start stands in when it is empty. The text is also part of
  // the label that a screen reader gets for the press area.
  const start = formatDateTime(
    appointmentDisplayInstant(startAt || startAtLocal, timeZone),
    'YYYY-MM-DD HH:mm',
  );
  // One line serves two texts. While the member waits for check-in to open, its policy shows;
  // otherwise checkInTime gives '' and the cancellation policy takes the place. With both empty
  // the line is left out.
  const policy = checkInTime(booking) || localizeAppointmentText(booking.cancelPolicyText);
  // The press area has to stay the first child, since later siblings are drawn above it. A text
  // row added without pointerEvents none would catch the touch itself and leave a spot where the
  // card does not open.
  return (
    <View style={[pageStyles.card, styles.card]}>
      {/* Under the texts, so that the buttons stay buttons of their own, also for screen readers. */}
      <Press
        accessibilityLabel={`${sessionTitle(booking)} ${start}`}
        onPress={() => onOpen(booking)}
        style={styles.under}
        pressedStyle={styles.pressed}
      />
      <View pointerEvents="none" style={styles.head}>
        <View style={styles.fill}>
          <Text style={styles.title}>{written(sessionTitle(booking))}</Text>
          <Text style={styles.time}>{start}</Text>
        </View>
        <Tag tone={BUCKET_TONES[bookingBucket(booking)]} text={bookingBucketTitle(booking)} />
      </View>
      <View pointerEvents="none" style={styles.row}>
        <Text style={styles.label}>老师/场地</Text>
        <TeacherLine of={booking} />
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

/**
 * The press area is stretched to all four edges, and overflow hidden keeps its pressed colour
 * within the card's outline. minWidth 0 lets a long title shrink instead of pushing the tag out.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 12, overflow: 'hidden' },
  under: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  pressed: { backgroundColor: SOFT },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  fill: { flex: 1, minWidth: 0 },
  title: { color: INK, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  time: { marginTop: 3, color: BODY, fontSize: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 0, minWidth: 70, color: MUTED, fontSize: 13 },
  value: { flexShrink: 1, color: INK, fontSize: 13 },
  policy: { color: MUTED, fontSize: 12, lineHeight: 17 },
});
