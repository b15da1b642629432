import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentSession } from '../shared/api/records';
import { sessionTitleFromCourseMap } from '../shared/rules/scheduleRules';
import { formatHour } from '../shared/rules/texts';
import { Badge } from '../shared/ui/Badge';
import { INK, MUTED } from '../shared/ui/colors';
import { Tag } from '../shared/ui/Tag';
import { TeacherLine } from '../shared/ui/TeacherLine';
import { cardStyles } from './cardStyles';
import type { CourseTitles } from './scheduleLists';
import { durationText, sessionOffer, sessionTimeLabel } from './sessionFacts';

interface Props {
  session: AppointmentSession;
  courseTitleById: CourseTitles;
  loggedIn: boolean;
  onPress: (session: AppointmentSession) => void;
}

/** A session of the chosen day. */
export const SessionCard = memo(({ session, courseTitleById, loggedIn, onPress }: Props) => {
  const { time, date } = sessionTimeLabel(session);
  const { text, tone, reason, seats } = sessionOffer(session, loggedIn);
  return (
    <Press onPress={() => onPress(session)} style={cardStyles.card} pressedStyle={cardStyles.pressed}>
      <View style={styles.row}>
        <View style={styles.times}>
          <Text style={styles.time}>{time}</Text>
          <Text style={styles.date}>{date}</Text>
          <Text style={styles.date}>{durationText(session)}</Text>
        </View>
        <View style={styles.body}>
          <Text numberOfLines={2} style={cardStyles.title}>
            {written(sessionTitleFromCourseMap(session, courseTitleById))}
          </Text>
          <TeacherLine of={session} />
          <View style={cardStyles.badges}>
            <Badge text={`${formatHour(session.hourCost)} 课时`} />
            {seats !== '' && <Badge text={seats} />}
            {Boolean(session.waitlistCount) && <Badge text={`候补 ${session.waitlistCount}`} />}
          </View>
        </View>
        <Tag tone={tone} text={text} />
      </View>
      {reason !== '' && (
        <Text numberOfLines={2} style={styles.reason}>
          {reason}
        </Text>
      )}
    </Press>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  times: { minWidth: 68, gap: 3 },
  time: { color: INK, fontSize: 20, lineHeight: 24, fontWeight: '700', fontVariant: ['tabular-nums'] },
  date: { color: MUTED, fontSize: 11 },
  body: { flex: 1, gap: 7 },
  reason: { marginTop: 10, color: MUTED, fontSize: 12, lineHeight: 17 },
});
