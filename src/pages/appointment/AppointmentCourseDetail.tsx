import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { Waiting } from '@/components/Waiting';
import { CourseContent } from './course/CourseContent';
import { comingSessions } from './course/courseView';
import { useCourse } from './course/useCourse';
import type { AppointmentCourse, AppointmentSession } from './shared/api/records';
import { resolveStoreId, safeArray } from './shared/api/replies';
import { handedOver } from './shared/screen/handedOver';
import { useLightNavigationBar } from './shared/screen/useLightNavigationBar';
import { BookingScreen } from './shared/ui/BookingScreen';
import { Failure } from './shared/ui/Failure';

export const screenProps = { options: standardOptions('课程详情') };

interface Props {
  storeId: string;
  courseId: string;
  initialCourse?: AppointmentCourse;
  initialSessions: AppointmentSession[];
}

/** A course of the store and the next times at which it takes place. */
export default function AppointmentCourseDetail() {
  const params = useRouteParams<'appointment/course'>();
  const storeId = resolveStoreId(params);
  const courseId = String(params.courseId || params.id || '');
  useLightNavigationBar();
  return (
    <Course
      key={`${storeId} ${courseId}`}
      {...{ storeId, courseId }}
      initialCourse={handedOver(params.initialCourse, courseId)}
      initialSessions={safeArray(params.initialSessions).filter(
        session => session?.id && (!courseId || session.courseId === courseId),
      )}
    />
  );
}

function Course({ storeId, courseId, initialCourse, initialSessions }: Props) {
  const navigation = useAppNavigation();
  const back = useGoBack(() => navigation.replace('appointment', { storeId }));
  const initial = { course: initialCourse, sessions: initialSessions };
  const { course, sessions, sessionsFailed, error, load } = useCourse(storeId, courseId, initial);
  useFocusEffect(useCallback(() => void load(), [load]));

  const open = useCallback(
    (session: AppointmentSession) =>
      navigation.push('appointment/detail', {
        storeId,
        sessionId: session.id,
        courseId: session.courseId,
        initialSession: session,
        returnMode: 'course',
      }),
    [navigation, storeId],
  );
  return (
    <BookingScreen title="课程详情" onBack={back} onRefresh={course && load}>
      {course ? (
        <CourseContent
          course={course}
          sessions={comingSessions(sessions)}
          sessionsFailed={sessionsFailed ?? false}
          onOpen={open}
          onRetry={load}
        />
      ) : error ? (
        <Failure icon="book" title={error} onRetry={load} />
      ) : (
        <Waiting text="正在读取课程" />
      )}
    </BookingScreen>
  );
}
