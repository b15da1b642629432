import type { FlashListRef } from '@shopify/flash-list';
import { memo, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTime } from '@/components/useTime';
import type { AppointmentSession } from '../shared/api/records';
import { AvailabilityFilterToggle } from './AvailabilityFilterToggle';
import { CardList } from './CardList';
import { DateStrip, type DateStripProps } from './DateStrip';
import { SessionCard } from './SessionCard';
import { type CourseTitles, firstToCome } from './scheduleLists';

interface Props extends DateStripProps {
  /** Sessions that are missing are on their way. */
  loading: boolean;
  storeId: string;
  /** The filters that the sessions have passed. */
  courseId: string;
  teacherId: string;
  courseTitleById: CourseTitles;
  loggedIn: boolean;
  selectedDateEmptyTitle: string;
  /** Stands before the availability filter. */
  filterContent: ReactNode;
  onChangeAvailabilityFilter: (value: DateStripProps['availabilityFilter']) => void;
  onOpenSession: (session: AppointmentSession) => void;
}

const keyOf = (session: AppointmentSession) => String(session.id);

export const DayScheduleView = memo((props: Props) => {
  const {
    loading,
    storeId,
    courseId,
    teacherId,
    courseTitleById,
    loggedIn,
    selectedDateEmptyTitle,
    filterContent,
    onChangeAvailabilityFilter,
    onOpenSession,
    ...strip
  } = props;
  const { selectedDate, availabilityFilter, sessionsOf } = strip;
  const day = sessionsOf(selectedDate);
  const daySessions = day[availabilityFilter];

  const list = useRef<FlashListRef<AppointmentSession>>(null);
  const start = useTime(now => firstToCome(daySessions, now));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other sessions move the list, not the time
  useEffect(() => {
    // It can't go there if the day's classes change on the way.
    if (start > 0) list.current?.scrollToIndex({ index: start, animated: false }).catch(() => undefined);
    else list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [selectedDate, storeId, courseId, teacherId, availabilityFilter]);

  const none =
    availabilityFilter === 'bookable'
      ? { title: '暂无可预约课程', text: '可切换为全部查看其他排课' }
      : { title: selectedDateEmptyTitle, text: '换一天或调整筛选查看更多排课' };

  const renderItem = ({ item }: { item: AppointmentSession }) => (
    <SessionCard
      session={item}
      courseTitleById={courseTitleById}
      loggedIn={loggedIn}
      onPress={onOpenSession}
    />
  );
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <DateStrip {...strip} />
        <View style={styles.filters}>
          <View style={styles.filterContent}>{filterContent}</View>
          <AvailabilityFilterToggle value={availabilityFilter} onChange={onChangeAvailabilityFilter} />
        </View>
      </View>
      <CardList
        ref={list}
        data={daySessions}
        renderItem={renderItem}
        keyExtractor={keyOf}
        initialScrollIndex={start}
        none={none}
        unread={day.stats === undefined}
        loading={loading}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { gap: 10, paddingBottom: 8 },
  filters: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  filterContent: { flex: 1 },
});
