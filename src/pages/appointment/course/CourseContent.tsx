import { StyleSheet, Text, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { courseTitle } from '../shared/rules/scheduleRules';
import { formatDuration, formatHour, nullableText } from '../shared/rules/texts';
import { AppointmentCover } from '../shared/ui/AppointmentCover';
import { normalizeAppointmentImageUrl } from '../shared/ui/imageUrl';
import { Failure } from '../shared/ui/LoadState';
import { CourseSessionCard } from './CourseSessionCard';

interface Props {
  course: AppointmentCourse;
  /** The sessions to list. */
  sessions: AppointmentSession[];
  sessionsFailed: boolean;
  onOpen: (session: AppointmentSession) => void;
  onRetry: () => void;
}

export function CourseContent({ course, sessions, sessionsFailed, onOpen, onRetry }: Props) {
  const count = sessions.length;
  const countText = count > 0 ? `近 30 天 ${count} 节` : '';
  const duration = formatDuration(course.durationMinutes);
  const hours = `${formatHour(course.defaultHourCost)} 课时`;
  const title = courseTitle(course);
  const description = nullableText(course.description).trim();
  const cover = normalizeAppointmentImageUrl(course.coverUrl, 640);
  const unknown = count === 0 && sessionsFailed;
  const pills = [duration, hours, `容量 ${course.defaultCapacity ?? 0} 人`];
  if (!unknown) pills.push(countText || '暂无排课');
  return (
    <View style={styles.content}>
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
            {title}
          </Text>
          {Boolean(description) && <Text style={styles.description}>{description}</Text>}
          <View style={styles.pills}>
            {pills.map(pill => (
              <Text key={pill} style={styles.pill}>
                {pill}
              </Text>
            ))}
          </View>
        </View>
      </View>
      <View style={styles.section}>
        <View style={styles.fill}>
          <Text accessibilityRole="header" style={styles.sectionTitle}>
            可约时间
          </Text>
          {!unknown && (
            <Text style={styles.muted}>
              {count > 0 ? '选择合适的时间进入预约' : '当前课程暂未发布可约时间'}
            </Text>
          )}
        </View>
        {count > 0 && <Text style={styles.muted}>{count} 节</Text>}
      </View>
      {sessions.map(session => (
        <CourseSessionCard key={session.id} session={session} onOpen={onOpen} />
      ))}
      {unknown && (
        <View style={styles.failure}>
          <Failure onRetry={onRetry} />
        </View>
      )}
      {count === 0 && !unknown && (
        <View style={styles.notice}>
          <LucideIcon name="calendar-days" size={22} color="#9CA3AF" />
          <View style={styles.fill}>
            <Text style={styles.noticeTitle}>暂无可约时间</Text>
            <Text style={styles.muted}>课程发布排课后会显示在这里。</Text>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 4 },
  card: { borderRadius: 20, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  cover: { width: '100%', height: 150 },
  texts: { gap: 8, padding: 16 },
  title: { color: '#111827', fontSize: 22, lineHeight: 29, fontWeight: '700' },
  description: { color: '#4B5563', fontSize: 14, lineHeight: 21 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 13,
    color: '#374151',
    fontSize: 12,
    backgroundColor: '#F3F4F6',
  },
  section: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginTop: 6, paddingHorizontal: 2 },
  sectionTitle: { marginBottom: 3, color: '#111827', fontSize: 18, fontWeight: '700' },
  muted: { color: '#6B7280', fontSize: 13, lineHeight: 18 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  // The page has its margins already.
  failure: { marginHorizontal: -16 },
  noticeTitle: { marginBottom: 3, color: '#111827', fontSize: 15, fontWeight: '600' },
});
