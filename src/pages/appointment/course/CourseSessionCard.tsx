/*
 * Draws one session of a course as a row that can be pressed, with its time, teacher, cost in
 * hours, seats and an action word. The whole row is the button and the action is plain text inside
 * it. Being memoised, a card renders again only when its session or onOpen is a different value.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { AppointmentSession } from '../shared/api/records';
import { formatHour } from '../shared/rules/texts';
import { INK, MUTED } from '../shared/ui/colors';
import { TeacherLine } from '../shared/ui/TeacherLine';
import { TimeBox } from '../shared/ui/TimeBox';
import { sessionActionText, sessionSeatText } from './courseView';

interface Props {
  session: AppointmentSession;
  /**
   * Gets the session back, so a list can hand the same function to all its cards.
   */
  onOpen: (session: AppointmentSession) => void;
}

/** One time at which the course takes place. */
export const CourseSessionCard = memo(({ session, onOpen }: Props) => {
  // sessionSeatText is empty for a session without a capacity; the filter drops it, so no
  // separator trails behind the hours.
  const meta = [`${formatHour(session.hourCost)} 课时`, sessionSeatText(session)].filter(Boolean).join(' · ');
  return (
    <Press onPress={() => onOpen(session)} style={styles.row}>
      <TimeBox session={session} />
      <View style={styles.texts}>
        <TeacherLine of={session} />
        <Text numberOfLines={1} style={styles.meta}>
          {meta}
        </Text>
      </View>
      <Text style={styles.action}>{sessionActionText(session)}</Text>
    </Press>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  meta: { color: MUTED, fontSize: 13 },
  action: {
    overflow: 'hidden',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 15,
    color: colors.white,
    fontSize: 13,
    fontWeight: '600',
    backgroundColor: INK,
  },
});
