/*
 * Draws one session as a card of the week board: time, title, teacher, seats and state, and the
 * reason when it can't be booked. Place, height and the offer's texts arrive ready in the card, so
 * nothing is measured here. Line heights, gaps and padding come from the module that also makes
 * the cards, which keeps the drawn rows in line with the height set for them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { AppointmentSession } from '../../shared/api/records';
import { classTimes } from '../../shared/time/classTimes';
import { AppointmentAvatar } from '../../shared/ui/AppointmentAvatar';
import { BODY, FAINT, INK, MUTED, SOFT, TONES } from '../../shared/ui/colors';
import { cardStyles } from '../cardStyles';
import { WEEK_COLUMN_WIDTH } from '../scheduleLayout';
import { CARD_PADDING, LINE, REASON_SIZE, ROW_GAP, TITLE_SIZE, type WeekCard } from './weekCards';

interface Props {
  card: WeekCard;
  /**
   * Gets the session, so that one function can serve all cards and the memo isn't broken by a new
   * closure for each.
   */
  onPress: (session: AppointmentSession) => void;
}

export const WeekSessionCard = memo(({ card, onPress }: Props) => {
  // The reason is compared with the empty string below because a bare empty string left by &&
  // would be a text child outside a Text, which React Native rejects.
  const { session, title, offer, top, height } = card;
  // Only the range is visible, as the column already tells the day; a screen reader hears the date
  // too.
  const { date, range } = classTimes(session);
  return (
    <Press
      onPress={() => onPress(session)}
      style={[styles.card, { top, height }]}
      pressedStyle={cardStyles.pressed}
    >
      <Text
        accessibilityLabel={`${date} ${range}`}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.time}
      >
        {range}
      </Text>
      <Text numberOfLines={2} style={styles.title}>
        {written(title)}
      </Text>
      <View style={styles.row}>
        <AppointmentAvatar size={18} name={session.teacherName} uri={session.teacherAvatarUrl} />
        <Text numberOfLines={1} style={styles.teacher}>
          {written(session.teacherName) || '老师待定'}
        </Text>
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.seats}>
          {offer.seats}
        </Text>
        <Text numberOfLines={1} style={[styles.state, { color: TONES[offer.tone].color }]}>
          {offer.text}
        </Text>
      </View>
      {offer.reason !== '' && (
        <Text numberOfLines={2} style={styles.reason}>
          {offer.reason}
        </Text>
      )}
    </Press>
  );
});

/**
 * The card is placed by its top within the column, and whatever outgrows its fixed height is cut
 * off. The seats text is drawn even when empty, since its flex keeps the state at the right edge.
 * Change line heights in weekCards and not here, or the rows will no longer fit the height given.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: WEEK_COLUMN_WIDTH,
    gap: ROW_GAP,
    padding: CARD_PADDING,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  time: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: SOFT,
    color: BODY,
    fontSize: 11,
    lineHeight: LINE.time,
    fontVariant: ['tabular-nums'],
  },
  title: { color: INK, fontSize: TITLE_SIZE, lineHeight: LINE.title, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  teacher: { flex: 1, color: MUTED, fontSize: 11, lineHeight: LINE.teacher },
  seats: { flex: 1, color: MUTED, fontSize: 10.5, lineHeight: LINE.seats },
  state: { fontSize: 10.5, lineHeight: LINE.seats, fontWeight: '600' },
  reason: { color: FAINT, fontSize: REASON_SIZE, lineHeight: LINE.reason },
});
