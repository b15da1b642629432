/*
 * Lists the bookings of one class under a head with its title, time and canceled state. Each
 * booking becomes a card whose button hands the booking back through onChoose, to write a feedback
 * on it. The tab doesn't tell loading from failing: while there are no entries it shows whatever
 * its parent passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentSession, AppointmentTeacherBooking } from '../shared/api/records';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { INK, MUTED } from '../shared/ui/colors';
import { SectionHead } from '../shared/ui/SectionHead';
import { Tag } from '../shared/ui/Tag';
import { Card, NoRecords } from './cards';
import { canceledText, rosterState, rosterTitle, sessionTime } from './workbenchTexts';

interface Props {
  session: AppointmentSession;
  timeZone: string;
  /**
   * Undefined gives way to the children, whereas an empty array is a real answer and shows the
   * notice of no bookings.
   */
  entries?: AppointmentTeacherBooking[];
  /** Stands in place of entries that are not there. */
  children: ReactNode;
  /** Takes the booking to write a feedback on. */
  onChoose: (booking: AppointmentTeacherBooking) => void;
}

/** The members who take part in one class. */
export const RosterTab = ({ session, timeZone, entries, children, onChoose }: Props) => (
  <>
    <SectionHead
      title={rosterTitle(session)}
      text={sessionTime(session, timeZone)}
      count={canceledText(session)}
    />
    {!entries && children}
    {entries?.length === 0 && <NoRecords title="暂无预约名单" />}
    {entries?.map(booking => (
      <BookingCard key={booking.bookingId} booking={booking} onChoose={onChoose} />
    ))}
  </>
);

/**
 * Takes onChoose from the same props as the tab, so both keep one signature. The card adds its own
 * booking to the call.
 */
function BookingCard({
  booking,
  onChoose,
}: Pick<Props, 'onChoose'> & { booking: AppointmentTeacherBooking }) {
  // The name shown falls back step by step: the written display name, then the masked phone, then
  // 学员. The avatar gets the display name as it came.
  const { memberDisplayName, memberAvatarUrl, memberPhoneMasked, hasFeedback } = booking;
  // Only a hasFeedback of exactly true offers an update, so a missing value reads as no feedback
  // yet. Either label leads to the same onChoose.
  return (
    <Card>
      <View style={styles.row}>
        <AppointmentAvatar name={memberDisplayName} uri={memberAvatarUrl} size={42} />
        <View style={styles.fill}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.name}>
              {written(memberDisplayName) || memberPhoneMasked || '学员'}
            </Text>
            <Tag {...rosterState(booking)} />
          </View>
          {Boolean(memberPhoneMasked) && <Text style={styles.phone}>{memberPhoneMasked}</Text>}
        </View>
        <SmallButton
          kind="soft"
          icon="clipboard-check"
          label={hasFeedback === true ? '更新反馈' : '写反馈'}
          onPress={() => onChoose(booking)}
          style={styles.write}
        />
      </View>
    </Card>
  );
}

/**
 * The wrapping row, the least width of the middle part and the automatic left margin work
 * together: the button keeps to the right edge, also after it has moved to a line of its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  // Where less is left the button stands below.
  fill: { flex: 1, minWidth: 140, gap: 3 },
  write: { marginLeft: 'auto' },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  name: { flexShrink: 1, color: INK, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  phone: { color: MUTED, fontSize: 13, lineHeight: 18 },
});
