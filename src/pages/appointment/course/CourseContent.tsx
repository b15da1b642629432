/*
 * Shows one course: its cover and facts, then cards for the next sessions and a link to the
 * schedule when there are more. Everything about time comes from one filtered and sorted list, cut
 * into the cards shown and the first session beyond them. An empty list has two meanings, kept
 * apart throughout: nothing is scheduled, or the sessions could not be read.
 */
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/LinkRow';
import { Notice } from '@/components/Notice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { courseTitle } from '../shared/rules/scheduleRules';
import { formatDuration, formatHour, nullableText } from '../shared/rules/texts';
import { useBegun } from '../shared/time/useBegun';
import { AppointmentCover } from '../shared/ui/AppointmentCover';
import { Badge } from '../shared/ui/Badge';
import { INK } from '../shared/ui/colors';
import { Failure } from '../shared/ui/Failure';
import { IconTile } from '../shared/ui/IconTile';
import { normalizeAppointmentImageUrl } from '../shared/ui/imageUrl';
import { pageStyles } from '../shared/ui/pageStyle';
import { SectionHead } from '../shared/ui/SectionHead';
import { CourseSessionCard } from './CourseSessionCard';
import { comingSessions } from './courseView';

/**
 * The most sessions shown as cards; the one at this index is where the schedule link goes on.
 */
const LISTED = 6;

interface Props {
  course: AppointmentCourse;
  /** Also those that are over. */
  sessions: AppointmentSession[];
  /**
   * Matters only when no coming session is left to show; sessions kept from an earlier read are
   * still listed without a failure notice.
   */
  sessionsFailed: boolean;
  onOpen: (session: AppointmentSession) => void;
  /** Opens the schedule of this course where it goes on. */
  onOpenSchedule: (next: AppointmentSession) => void;
  onRetry: () => void;
}

export function CourseContent(props: Props) {
  const { course, sessions: all, sessionsFailed, onOpen, onOpenSchedule, onRetry } = props;
  // The moment from useBegun decides which sessions are over, so the cards, the count and the link
  // agree on what is still to come.
  const coming = comingSessions(all, useBegun(all));
  const sessions = coming.slice(0, LISTED);
  // With 8 coming sessions the cards show the first 6 and the link opens the schedule at the
  // seventh; with 6 or fewer this is undefined and there is no link.
  const next = coming[LISTED];
  const count = sessions.length;
  const countText = count > 0 ? `最近 ${count} 节` : '';
  const duration = formatDuration(course.durationMinutes);
  const hours = `${formatHour(course.defaultHourCost)} 课时`;
  const title = courseTitle(course);
  const description = nullableText(course.description).trim();
  const cover = normalizeAppointmentImageUrl(course.coverUrl, 640);
  // Keeps a failed read from being told as an empty schedule: it hides the pill and the text about
  // no sessions and puts a retry in place of the notice.
  const unknown = count === 0 && sessionsFailed;
  const pills = [duration, hours, `容量 ${course.defaultCapacity ?? 0} 人`];
  // An empty countText falls back to the words for no sessions, which would be untrue while the
  // sessions are unknown, so the pill is then left out.
  if (!unknown) pills.push(countText || '暂无排课');
  return (
    <View style={pageStyles.content}>
      <View style={styles.card}>
        {Boolean(cover) && (
          <AppointmentCover
            uri={cover}
            title={title}
            seed={course.id}
            showTitle={false}
            meta={countText || '课程封面'}
            subtitle={`${duration} · ${hours}`}
            style={styles.cover}
          />
        )}
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.title}>
            {written(title)}
          </Text>
          {Boolean(description) && <Text style={pageStyles.text}>{written(description)}</Text>}
          <View style={styles.pills}>
            {pills.map(pill => (
              <Badge key={pill} text={pill} />
            ))}
          </View>
        </View>
      </View>
      <SectionHead
        title="可约时间"
        text={unknown ? '' : count > 0 ? '选择合适的时间进入预约' : '当前课程暂未发布可约时间'}
        count={count > 0 ? `${count} 节` : ''}
      />
      {sessions.map(session => (
        <CourseSessionCard key={session.id} session={session} onOpen={onOpen} />
      ))}
      {next && (
        <LinkRow
          lead={<IconTile name="calendar-days" size={18} />}
          title="在课表中查看更多时间"
          onPress={() => onOpenSchedule(next)}
          style={styles.more}
        />
      )}
      {unknown && <Failure within onRetry={onRetry} />}
      {count === 0 && !unknown && (
        <Notice
          within
          icon="calendar-days"
          iconSize={22}
          title="暂无可约时间"
          text="课程发布排课后会显示在这里。"
        />
      )}
    </View>
  );
}

/**
 * The card clips its content, so the square cover takes on the rounded upper corners of the card.
 */
const styles = StyleSheet.create({
  more: { borderRadius: 18 },
  card: { borderRadius: 20, backgroundColor: colors.white, overflow: 'hidden' },
  cover: { width: '100%', height: 150 },
  texts: { gap: 8, padding: 16 },
  title: { color: INK, fontSize: 22, lineHeight: 29, fontWeight: '700' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
});
