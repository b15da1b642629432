/*
 * Shows a course with its coming sessions, starting from the records that the page before may have
 * passed along. Those records are matched against the course id of the route, then handed to
 * useCourse as its initial value. From here a session leads on to its own page, while the way to
 * the schedule replaces this page and filters by the course.
 */
import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { Waiting } from '@/components/Waiting';
import { listOf } from '@/utils/listOf';
import { CourseContent } from './course/CourseContent';
import { useCourse } from './course/useCourse';
import type { AppointmentSession } from './shared/api/records';
import { resolveStoreId } from './shared/api/replies';
import { sameId } from './shared/api/sameId';
import { givenRecord } from './shared/screen/givenRecord';
import { useLightNavigationBar } from './shared/screen/useLightNavigationBar';
import { formatStoreTime } from './shared/time/classTimes';
import { BookingScreen } from './shared/ui/BookingScreen';

export const screenProps = { options: standardOptions('课程详情') };

/** A course of the store and the next times at which it takes place. */
export default function AppointmentCourseDetail() {
  const navigation = useAppNavigation();
  const params = useParams<'appointment/course'>();
  const storeId = resolveStoreId(params);
  const courseId = String(params.courseId || params.id || '');
  const course = givenRecord(params.initialCourse, courseId);
  // Entries without an id are dropped, and so are sessions of another course. When the route names
  // no course there is nothing to compare with, and whatever has an id stays.
  const sessions = listOf(params.initialSessions).filter(
    session => session?.id && (!courseId || sameId(session.courseId, courseId)),
  );
  useLightNavigationBar();
  const back = useGoBack(() => navigation.replace('appointment', { storeId }));
  // Given sessions count only together with a given course; without one, undefined is passed and
  // the sessions are left aside.
  const load = useCourse(storeId, courseId, course && { course, sessions });

  // The session travels whole, so that the detail page has something to start from, and returnMode
  // tells it which schedule mode to go back to.
  const open = (session: AppointmentSession) =>
    navigation.push('appointment/detail', {
      storeId,
      sessionId: session.id,
      courseId: session.courseId,
      initialSession: session,
      returnMode: 'course',
    });
  // The day is taken in the session's own time zone, not the phone's. A class at 00:30 at the
  // store belongs to the day that has just begun there, even where the phone still shows the
  // evening before.
  const openSchedule = ({ startAt, timeZone }: AppointmentSession) =>
    navigation.replace('appointment', {
      storeId,
      mode: 'day',
      date: formatStoreTime(startAt, timeZone, 'YYYY-MM-DD'),
      filterCourseId: courseId,
    });
  // sessionsFailed falls back to false because the initial value built above holds a course and
  // sessions but no such flag.
  return (
    <BookingScreen title="课程详情" onBack={back} onRefresh={load.value && load.reload}>
      <Loaded load={load} placeholder={<Waiting text="正在读取课程" />}>
        {({ course, sessions, sessionsFailed = false }) => (
          <CourseContent
            course={course}
            sessions={sessions}
            sessionsFailed={sessionsFailed}
            onOpen={open}
            onOpenSchedule={openSchedule}
            onRetry={load.reload}
          />
        )}
      </Loaded>
    </BookingScreen>
  );
}
