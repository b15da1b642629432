import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useEffect, useState } from 'react';
import { SafeAreaView, StyleSheet, Text } from 'react-native';
import { SchedulePages } from '@/pages/appointment/schedule/SchedulePages';
import type { ScheduleProps } from '@/pages/appointment/schedule/ScheduleProps';
import type { AppointmentCourse, AppointmentSession } from '@/pages/appointment/shared/records';
import type { AvailabilityFilter, ScheduleMode } from '@/pages/appointment/shared/scheduleRules';
import { appointmentService } from '@/pages/appointment/shared/service';
import { appointmentScheduleRange, appointmentToday } from '@/pages/appointment/shared/time';

const timeZone = 'Asia/Shanghai';

/** The busiest sample store: 60 sessions a day, 200 teachers. */
const storeId = 'academy';

async function load() {
  const sessions: AppointmentSession[] = [];
  const query = { storeId, ...appointmentScheduleRange('', timeZone), _limit: 100 };
  for (let page = 1, total = 1; sessions.length < total; page++) {
    const reply = await appointmentService.sessionList({ ...query, _page: page });
    if (!reply.result?.list.length) break;
    sessions.push(...reply.result.list);
    total = reply.result.total;
  }
  const courses = await appointmentService.courseList({ storeId });
  return { sessions, courses: courses.result?.list ?? [] };
}

export default function Schedule() {
  const [lists, setLists] = useState<{ sessions: AppointmentSession[]; courses: AppointmentCourse[] }>();
  const [mode, onChangeMode] = useState<ScheduleMode>('day');
  const [availability, onChangeAvailability] = useState<AvailabilityFilter>('all');
  const [selectedDate, onSelectDate] = useState('');
  const [courseId, onSelectCourse] = useState('');
  const [teacherId, onSelectTeacher] = useState('');
  const [opened, setOpened] = useState('');
  useEffect(() => {
    void load().then(setLists);
  }, []);
  const props: ScheduleProps = {
    storeId,
    timeZone,
    today: appointmentToday(timeZone),
    loggedIn: false,
    courses: lists?.courses ?? [],
    sessions: lists?.sessions ?? [],
    courseOptions: [],
    teacherOptions: [],
    mode,
    onChangeMode,
    availability,
    onChangeAvailability,
    selectedDate,
    onSelectDate,
    courseId,
    onSelectCourse,
    teacherId,
    onSelectTeacher,
    onOpenSession: (session, from) => setOpened(`${from} ${session.id}`),
    onOpenCourse: (course, sessions) => setOpened(`${course.id} ${sessions.length}`),
  };
  return (
    <SafeAreaView style={styles.page}>
      <Text style={styles.opened}>{opened}</Text>
      <BottomSheetModalProvider>
        <SchedulePages {...props} />
      </BottomSheetModalProvider>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F4F5F7' },
  opened: { height: 24, textAlign: 'center', color: '#9CA3AF', fontSize: 11 },
});
