/*
 * Lays out the page of one teacher from what is handed in and reads no data itself. The subject,
 * the sessions and the courses go through teacherView, and the head, the figures and both lists
 * are drawn from its one result, so they agree with each other. A press hands the session or the
 * course row back to the parent, which decides what to open.
 */
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/LinkRow';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { sessionPlaces, sessionTitle } from '../shared/rules/scheduleRules';
import { formatStoreTime } from '../shared/time/classTimes';
import { useBegun } from '../shared/time/useBegun';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { INK } from '../shared/ui/colors';
import { IconTile } from '../shared/ui/IconTile';
import { InfoCard } from '../shared/ui/InfoCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { Tiles } from '../shared/ui/Tiles';
import { TimeBox } from '../shared/ui/TimeBox';
import { Section } from './Section';
import { type CourseRow, type TeacherSubject, teacherView } from './teacherView';

/**
 * Limits the rows of the schedule only. The section head and the tile still give the full number,
 * so 12 sessions read as 12 节 above 8 rows.
 */
const LISTED = 8;

interface Props {
  subject: TeacherSubject;
  /** Those of the whole store. */
  sessions: AppointmentSession[];
  avatarUrl?: string;
  /** Those of the store, which name the sessions that don't name themselves. */
  courses: AppointmentCourse[];
  onOpenSession: (session: AppointmentSession) => void;
  /**
   * Gets the row and not a course record. Its courseId is empty where a title matched no course,
   * so the receiver has to deal with that.
   */
  onOpenCourse: (course: CourseRow) => void;
}

/**
 * The second line of a course row. A course known only by its title or id has no next session and
 * gets the fixed text, while one with 2 sessions starts with 近期 2 节.
 */
function nextClass({ count, next }: CourseRow): string {
  if (!next) return '暂无近期排课';
  // The local start goes first, and startAt steps in where that is empty or absent. The session's
  // own time zone is passed along with either.
  const start = formatStoreTime(next.startAtLocal || next.startAt, next.timeZone, 'MM/DD HH:mm');
  return `近期 ${count} 节 · 下次 ${start}`;
}

export function TeacherContent(props: Props) {
  const { subject, sessions, avatarUrl, courses, onOpenSession, onOpenCourse } = props;
  // The moment from useBegun is what teacherView compares starts with. It lets a class that has
  // begun give way to the following one of its course.
  const view = teacherView(subject, sessions, courses, useBegun(sessions));
  // Without venues the tile shows a dash, as 0 is falsy, whereas the other two tiles do show 0.
  return (
    <View style={pageStyles.content}>
      <View style={styles.hero}>
        <AppointmentAvatar name={view.name} uri={avatarUrl} size={72} />
        <View style={styles.fill}>
          <Text accessibilityRole="header" style={styles.name}>
            {view.name}
          </Text>
          <Text numberOfLines={2} style={pageStyles.text}>
            {view.titles.join(' / ') || '可预约课程待定'}
          </Text>
        </View>
      </View>
      <Tiles
        tiles={[
          { label: '近期课表', value: String(view.sessions.length) },
          { label: '授课课程', value: String(view.courses.length) },
          { label: '场地', value: String(view.venues.length || '-') },
        ]}
      />
      <InfoCard title="老师简介">
        <Text style={pageStyles.text}>擅长基础规范、节奏控制与阶段训练，可结合学员状态安排本周课程。</Text>
      </InfoCard>
      <Section
        title="授课课程"
        count={`${view.courses.length} 门`}
        none={{ icon: 'book', title: '暂未关联课程', text: '老师关联课程后会显示在这里' }}
      >
        {view.courses.map(course => (
          <LinkRow
            key={course.key}
            lead={<IconTile name="book" size={18} />}
            title={written(course.title)}
            text={nextClass(course)}
            onPress={() => onOpenCourse(course)}
            style={styles.row}
          />
        ))}
      </Section>
      <Section
        title="近期课表"
        count={`${view.sessions.length} 节`}
        none={{ icon: 'calendar-days', title: '近期暂无排课', text: '老师排课后会显示在这里' }}
      >
        {view.sessions.slice(0, LISTED).map(session => (
          <LinkRow
            key={session.id}
            lead={<TimeBox session={session} />}
            title={written(sessionTitle(session, courses))}
            text={sessionPlaces(session)}
            onPress={() => onOpenSession(session)}
            style={styles.row}
          />
        ))}
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0, gap: 6 },
  hero: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 18,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  row: { borderRadius: 18 },
  name: { color: INK, fontSize: 22, lineHeight: 29, fontWeight: '700' },
});
