/*
 * Lays out the details of one booking: a hero with date and teacher, a table of facts and, where
 * they apply, the reschedule notice and the cancellation rules. It only displays what it derives
 * from its two props and writes nothing. The status text is worked out once and used in both hero
 * and table, so the two cannot disagree.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import type { AppointmentBooking } from '../shared/api/records';
import { sessionTitle } from '../shared/rules/scheduleRules';
import { isHistoryBooking } from '../shared/rules/states';
import { formatHourWithUnit, localizeAppointmentText } from '../shared/rules/texts';
import { classTimes, formatStoreTime } from '../shared/time/classTimes';
import { ClassHero, heroTags } from '../shared/ui/ClassHero';
import { InfoCard, type InfoRow } from '../shared/ui/InfoCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { bookingStatusText, checkInTime, isPending, offersCancel } from './bookingRules';
import { RescheduleNotice } from './RescheduleNotice';

interface Props {
  booking: AppointmentBooking;
  /**
   * May be missing: the table then shows a dash, and the hero says that the store is yet to be
   * confirmed.
   */
  storeName?: string;
}

export function BookingContent({ booking, storeName }: Props) {
  const { teacherName, teacherAvatarUrl, roomName, hourCost, bookedAt, timeZone } = booking;
  const times = classTimes(booking);
  const status = bookingStatusText(booking);
  const checkIn = checkInTime(booking);
  // Bound to the same rule as the cancel button, so the terms do not appear for a booking that
  // offers no cancelling.
  const cancelRules = offersCancel(booking) && localizeAppointmentText(booking.cancelPolicyText);
  // A row that does not apply is written as false and filtered out below, which keeps the order in
  // one place. A missing teacher or room keeps its row and gets a placeholder.
  const rows: (InfoRow | false)[] = [
    { icon: 'area', label: '门店', value: storeName || '-' },
    { icon: 'user', label: '老师', value: teacherName || '老师待定' },
    { icon: 'home', label: '场地', value: roomName || '场地待定' },
    { icon: 'calendar-days', label: '开始时间', value: times.start },
    { icon: 'calendar-days', label: '结束时间', value: times.end },
    { icon: 'coins', label: '消耗课时', value: formatHourWithUnit(hourCost) },
    {
      icon: 'calendar-days',
      label: '预约时间',
      value: formatStoreTime(bookedAt, timeZone, 'YYYY年MM月DD日 HH:mm'),
    },
    { icon: 'help-circle', label: '预约状态', value: status },
    checkIn !== '' && { icon: 'clock', label: '签到时间', value: checkIn },
  ];
  // Here the notice needs a pending change, while the card shows it for any proposed time. In the
  // place line a missing room is dropped together with its separator: store A without a room reads
  // "A", not "A · ".
  return (
    <View style={pageStyles.content}>
      <ClassHero
        date={times.date}
        label={status}
        range={times.range}
        place={[storeName || '门店待确认', roomName].filter(Boolean).join(' · ')}
        teacherName={teacherName}
        teacherAvatarUrl={teacherAvatarUrl}
        title={sessionTitle(booking)}
      >
        <Text style={[heroTags.tag, isHistoryBooking(booking.state) ? heroTags.muted : heroTags.own]}>
          {status}
        </Text>
        <Text style={heroTags.tag}>{formatHourWithUnit(hourCost)}</Text>
      </ClassHero>
      {isPending(booking) && <RescheduleNotice booking={booking} />}
      <InfoCard title="预约信息" rows={rows.filter(row => row !== false)} />
      {cancelRules && (
        <InfoCard title="取消规则">
          <Text style={pageStyles.text}>{cancelRules}</Text>
        </InfoCard>
      )}
    </View>
  );
}
