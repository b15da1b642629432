/*
 * Lists courses as cards, each with a cover, a description and badges for duration, cost and
 * number of sessions. Pressing the upper part opens the course with its sessions, and a separate
 * button opens the first of those sessions. The view does no filtering or sorting: it draws the
 * items in the order given and leaves the loading and empty states to the shared card list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { courseTitle } from '../shared/rules/scheduleRules';
import { formatDuration, formatHour, nullableText } from '../shared/rules/texts';
import { AppointmentCover } from '../shared/ui/AppointmentCover';
import { Badge } from '../shared/ui/Badge';
import { MUTED } from '../shared/ui/colors';
import { CardList } from './CardList';
import { cardStyles } from './cardStyles';
import type { CourseListItem } from './scheduleLists';

interface Callbacks {
  /**
   * Receives the sessions already matched to the course, so the receiver need not search for them
   * again.
   */
  onOpenCourse: (course: AppointmentCourse, sessions: AppointmentSession[]) => void;
  onOpenSession: (session: AppointmentSession) => void;
}

/**
 * Memoised on the item and the two callbacks; a parent that passes new functions on each render
 * makes the cards on view draw again.
 */
const CourseListCard = memo(({ item, onOpenCourse, onOpenSession }: Callbacks & { item: CourseListItem }) => {
  const { course, relatedSessions } = item;
  // The first session is taken as the next one, so relatedSessions must come with the nearest in
  // front. With an empty list this is undefined: the badge shows 0 and the button is left out.
  const [nextSession] = relatedSessions;
  const title = courseTitle(course);
  return (
    <View style={cardStyles.card}>
      <Press
        onPress={() => onOpenCourse(course, relatedSessions)}
        style={styles.row}
        pressedStyle={cardStyles.pressed}
      >
        <AppointmentCover
          compact
          hideFallback
          uri={course.coverUrl}
          title={title}
          seed={String(course.id)}
          style={styles.cover}
        />
        <View style={styles.body}>
          <Text style={cardStyles.title}>{written(title)}</Text>
          <Text numberOfLines={2} style={styles.description}>
            {nullableText(course.description, '线下门店预约课程')}
          </Text>
          <View style={cardStyles.badges}>
            <Badge text={formatDuration(course.durationMinutes)} />
            <Badge text={`${formatHour(course.defaultHourCost)} 课时`} />
            <Badge text={`${relatedSessions.length} 节课表`} />
          </View>
        </View>
      </Press>
      {nextSession && (
        <SmallButton
          kind="main"
          label="查看最近课次"
          onPress={() => onOpenSession(nextSession)}
          style={cardStyles.button}
        />
      )}
    </View>
  );
});

/**
 * Course ids must be unique in the list, as rows are told apart by them.
 */
const keyOf = ({ course }: CourseListItem) => String(course.id);
const none = { title: '暂无课程', text: '后台发布课程后会同步到 app' };

interface Props extends Callbacks {
  courseListItems: CourseListItem[];
  unread: boolean;
  loading: boolean;
}

export const CourseCatalogView = memo((props: Props) => {
  // The rest holds unread and loading, which decide whether an empty list shows a spinner, a
  // notice that nothing could be read, or the text for no courses.
  const { courseListItems, onOpenCourse, onOpenSession, ...state } = props;
  const renderItem = ({ item }: { item: CourseListItem }) => (
    <CourseListCard item={item} onOpenCourse={onOpenCourse} onOpenSession={onOpenSession} />
  );
  return (
    <CardList data={courseListItems} renderItem={renderItem} keyExtractor={keyOf} none={none} {...state} />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  cover: { width: 88, height: 88, borderRadius: 12 },
  body: { flex: 1, gap: 7 },
  description: { color: MUTED, fontSize: 12, lineHeight: 18 },
});
