import { useDeferredValue, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { outOfReach } from '@/components/outOfReach';
import { Waiting } from '@/components/Waiting';
import { colors } from '@/config/colors';
import { useLatest } from '@/utils/latest';
import { ScheduleFilterPicker } from '../pickers/ScheduleFilterPicker';
import type { AppointmentSession } from '../shared/api/records';
import { type AvailabilityFilter, modeTabs, type ScheduleMode } from '../shared/rules/scheduleRules';
import { CourseCatalogView } from './CourseCatalogView';
import { DayScheduleView } from './DayScheduleView';
import { ModeBar } from './ModeBar';
import { ModePager } from './ModePager';
import type { ScheduleProps } from './ScheduleProps';
import { type Day, shiftDate } from './scheduleDays';
import { DATE_CHIP_STEP, DATE_CHIP_WIDTH, WEEK_COLUMN_STEP, WEEK_COLUMN_WIDTH } from './scheduleLayout';
import { slideTo } from './slide';
import { TeacherCatalogView } from './TeacherCatalogView';
import { useScheduleLists } from './useScheduleLists';
import { useSyncedHorizontalScroll } from './week/useSyncedHorizontalScroll';
import { WeekScheduleView } from './week/WeekScheduleView';

const positionOf = (mode: ScheduleMode) => modeTabs.findIndex(({ key }) => key === mode);

/** Call-backs that never change, so that only pages with something new are drawn again. */
function useCallbacks(props: ScheduleProps) {
  const latestRef = useLatest(props);
  return useMemo(() => {
    const choose: ScheduleProps['onChoose'] = change => latestRef.current.onChoose(change);
    const openFrom = (mode: ScheduleMode) => (session: AppointmentSession) =>
      latestRef.current.onOpenSession(session, mode);
    return {
      openSession: {
        day: openFrom('day'),
        week: openFrom('week'),
        course: openFrom('course'),
        teacher: openFrom('teacher'),
      },
      openCourse: ((course, sessions) =>
        latestRef.current.onOpenCourse(course, sessions)) satisfies ScheduleProps['onOpenCourse'],
      choose,
      shiftDate: (amount: number, unit: 'day' | 'week') => {
        const { choices, today } = latestRef.current;
        choose({ selectedDate: shiftDate(choices.selectedDate || today, amount, unit) });
      },
    };
  }, [latestRef]);
}

/** Keeps the chosen day's chip in the middle of the strip. */
function useDateStrip(inView: boolean, dates: Day[], chosen: string) {
  const index = dates.findIndex(({ date }) => date === chosen);
  const first = dates[0]?.date;
  const lastFirst = useRef(first);
  const dateScrollRef = useRef<ScrollViewInstance>(null);
  const [width, onDateLayout] = useState(0);
  useLayoutEffect(() => {
    if (!inView || index < 0 || width <= 0) return;
    const x = Math.max(0, index * DATE_CHIP_STEP - Math.max(0, (width - DATE_CHIP_WIDTH) / 2));
    // Other days have taken the places of those in view: it must not glide there from strange ones.
    dateScrollRef.current?.scrollTo({ x, animated: first === lastFirst.current });
    lastFirst.current = first;
  }, [inView, index, width, first]);
  return { dateScrollRef, onDateLayout };
}

/** The body of the booking tab: the mode bar and a page for each mode. */
export function SchedulePages(props: ScheduleProps) {
  const { choices, loggedIn, loading = false } = props;
  const { mode, availability, courseId, teacherId } = choices;
  // The lists follow a reply a moment later.
  const awaited = useDeferredValue(loading) || loading;
  const lists = useScheduleLists(props);
  // Until those of another store are there, the classes before it must not be booked in its name.
  const outgoing = lists.scheduleStoreId !== props.storeId;
  const callbacks = useCallbacks(props);
  const { choose } = callbacks;
  const position = useSharedValue(positionOf(mode));

  const strip = useDateStrip(mode === 'day', lists.dateOptions, lists.date);

  const scroll = useSyncedHorizontalScroll();
  const { scrollToItem } = scroll;
  const todayColumn = lists.weekScheduleDays.findIndex(({ active }) => active);
  useEffect(() => {
    if (mode !== 'week' || todayColumn < 0) return;
    const frame = requestAnimationFrame(() => scrollToItem(todayColumn, WEEK_COLUMN_STEP, WEEK_COLUMN_WIDTH));
    return () => cancelAnimationFrame(frame);
  }, [mode, todayColumn, scrollToItem]);

  const turnTo = (next: ScheduleMode) => {
    position.set(slideTo(positionOf(next)));
    choose({ mode: next });
  };
  const { courseTitleById } = lists;
  const filter = {
    availabilityFilter: availability,
    onChangeAvailabilityFilter: (filter: AvailabilityFilter) => choose({ availability: filter }),
    onShiftDate: callbacks.shiftDate,
    loading: awaited,
  };
  return (
    <>
      <ModeBar mode={mode} position={position} onChange={turnTo} />
      <View style={styles.fill}>
        <View {...outOfReach(outgoing)} style={[styles.fill, outgoing && styles.outgoing]}>
          <ModePager
            mode={mode}
            position={position}
            pages={{
              day: (
                <DayScheduleView
                  {...filter}
                  {...strip}
                  dateOptions={lists.dateOptions}
                  selectedDate={lists.date}
                  storeId={lists.scheduleStoreId}
                  courseId={courseId}
                  teacherId={teacherId}
                  sessionsOf={lists.sessionsOf}
                  courseTitleById={courseTitleById}
                  loggedIn={loggedIn}
                  selectedDateEmptyTitle={lists.selectedDateEmptyTitle}
                  filterContent={
                    <ScheduleFilterPicker
                      storeId={props.storeId}
                      courses={lists.courseOptionSource}
                      teachers={lists.teacherFilterSource}
                      courseId={courseId}
                      teacherId={teacherId}
                      onSelectCourse={id => choose({ courseId: id })}
                      onSelectTeacher={id => choose({ teacherId: id })}
                    />
                  }
                  onSelectDate={date => choose({ selectedDate: date })}
                  onOpenSession={callbacks.openSession.day}
                />
              ),
              week: (
                <WeekScheduleView
                  {...filter}
                  courseTitleById={courseTitleById}
                  loggedIn={loggedIn}
                  weekRangeTitle={lists.weekRangeTitle}
                  weekSessionStats={lists.weekSessionStats}
                  weekScheduleDays={lists.weekScheduleDays}
                  scroll={scroll}
                  onOpenSession={callbacks.openSession.week}
                />
              ),
              course: (
                <CourseCatalogView
                  courseListItems={lists.courseListItems}
                  unread={props.courses === undefined}
                  loading={awaited}
                  onOpenCourse={callbacks.openCourse}
                  onOpenSession={callbacks.openSession.course}
                />
              ),
              teacher: (
                <TeacherCatalogView
                  teacherProfiles={lists.teacherProfiles}
                  onOpenSession={callbacks.openSession.teacher}
                />
              ),
            }}
          />
        </View>
        {outgoing && (
          <View style={styles.waiting}>
            <View style={styles.card}>
              <Waiting within text="正在读取课表" />
            </View>
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  outgoing: { opacity: 0.35, pointerEvents: 'none' },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: { paddingHorizontal: 32, borderRadius: 18, backgroundColor: colors.white },
});
