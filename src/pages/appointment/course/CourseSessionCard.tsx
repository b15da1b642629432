import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import type { AppointmentSession } from '../shared/api/records';
import { formatHour } from '../shared/rules/texts';
import { INK, MUTED } from '../shared/ui/colors';
import { RowCard } from '../shared/ui/RowCard';
import { TeacherLine } from '../shared/ui/TeacherLine';
import { TimeBox } from '../shared/ui/TimeBox';
import { sessionActionText, sessionSeatText } from './courseView';

interface Props {
  session: AppointmentSession;
  onOpen: (session: AppointmentSession) => void;
}

/** One time at which the course takes place. */
export const CourseSessionCard = memo(({ session, onOpen }: Props) => {
  const meta = [`${formatHour(session.hourCost)} 课时`, sessionSeatText(session)].filter(Boolean).join(' · ');
  return (
    <RowCard
      lead={<TimeBox session={session} />}
      end={<Text style={styles.action}>{sessionActionText(session)}</Text>}
      onPress={() => onOpen(session)}
    >
      <TeacherLine of={session} />
      <Text numberOfLines={1} style={styles.meta}>
        {meta}
      </Text>
    </RowCard>
  );
});

const styles = StyleSheet.create({
  meta: { color: MUTED, fontSize: 13 },
  action: {
    overflow: 'hidden',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 15,
    color: '#FFFFFF',
    fontSize: 13,
    fontWeight: '600',
    backgroundColor: INK,
  },
});
