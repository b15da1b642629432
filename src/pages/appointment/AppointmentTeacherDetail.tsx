/*
 * Shows one teacher with courses and coming sessions at a store. Who the teacher is comes from the
 * route, while useTeacher loads the courses and sessions. Both ways onward carry the teacher
 * along, so the schedule can be filtered by them and a session can lead back to them.
 */
import { Loaded } from '@/components/Loaded';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { Waiting } from '@/components/Waiting';
import type { AppointmentSession } from './shared/api/records';
import { resolveStoreId } from './shared/api/replies';
import { useLightNavigationBar } from './shared/screen/useLightNavigationBar';
import { BookingScreen } from './shared/ui/BookingScreen';
import { TeacherContent } from './teacher/TeacherContent';
import { asStringArray } from './teacher/teacherView';
import { useTeacher } from './teacher/useTeacher';

export const screenProps = { options: standardOptions('老师详情') };

/** One teacher at one store: their courses and coming classes, and the ways to book them. */
export default function AppointmentTeacherDetail() {
  const navigation = useAppNavigation();
  const params = useParams<'appointment/teacherDetail'>();
  const storeId = resolveStoreId(params);
  // Callers may use either of two names for the id and for the name; an empty value falls through
  // to the second. What is left missing becomes an empty string.
  const subject = {
    teacherId: String(params.teacherId || params.id || ''),
    teacherName: String(params.teacherName || params.name || ''),
    courseTitles: asStringArray(params.courseTitles),
    venueNames: asStringArray(params.venueNames),
  };
  // Identifies the teacher by id, or by name when there is no id. The same value loads the page
  // and filters the schedule, so the two stay in step.
  const returnTeacherId = subject.teacherId || subject.teacherName;
  useLightNavigationBar();
  const load = useTeacher(storeId, returnTeacherId);
  const back = useGoBack(() => navigation.replace('appointment', { storeId }));

  // returnMode and returnTeacherId reach the detail page, which puts them into its own way back to
  // the schedule.
  const openSession = (session: AppointmentSession) =>
    navigation.push('appointment/detail', {
      storeId,
      sessionId: session.id,
      courseId: session.courseId,
      initialSession: session,
      returnMode: 'teacher',
      returnTeacherId,
    });
  // With a course the schedule is filtered by teacher and course, without one by the teacher
  // alone. An empty courseId spreads to nothing, so no empty filter is sent.
  const openSchedule = (course?: { courseId: string }) =>
    navigation.replace('appointment', {
      storeId,
      mode: 'day',
      teacherId: returnTeacherId,
      ...(course?.courseId && { filterCourseId: course.courseId }),
    });
  // The footer calls openSchedule through an arrow function, so that nothing a press may pass is
  // taken for a course. Both footer and refresh wait for the first value.
  return (
    <BookingScreen
      title="老师详情"
      onBack={back}
      onRefresh={load.value && load.reload}
      footer={load.value && <MainButton label="回课表筛选此老师" onPress={() => openSchedule()} />}
    >
      <Loaded load={load} placeholder={<Waiting text="正在读取老师信息" />}>
        {({ courses, sessions }) => (
          <TeacherContent
            subject={subject}
            sessions={sessions}
            avatarUrl={params.avatarUrl}
            courses={courses}
            onOpenSession={openSession}
            onOpenCourse={openSchedule}
          />
        )}
      </Loaded>
    </BookingScreen>
  );
}
