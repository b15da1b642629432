import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { SafeAreaView, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { SchedulePages } from '@/pages/appointment/schedule/SchedulePages';
import type { AppointmentCourse, AppointmentSession } from '@/pages/appointment/shared/api/records';
import type { AvailabilityFilter, ScheduleMode } from '@/pages/appointment/shared/rules/scheduleRules';
import { appointmentToday } from '@/pages/appointment/shared/time/time';

interface Props {
  courses: AppointmentCourse[];
  sessions: AppointmentSession[];
  timeZone: string;
  loggedIn?: boolean;
}

/** The schedule with the choices that the booking tab keeps for it. The last thing opened stands above it. */
export function SchedulePage({ loggedIn = false, timeZone, ...lists }: Props) {
  const [mode, onChangeMode] = useState<ScheduleMode>('day');
  const [availability, onChangeAvailability] = useState<AvailabilityFilter>('all');
  const [selectedDate, onSelectDate] = useState('');
  const [courseId, onSelectCourse] = useState('');
  const [teacherId, onSelectTeacher] = useState('');
  const [opened, setOpened] = useState('');
  return (
    <SafeAreaView style={styles.page}>
      <Text style={styles.opened}>{opened}</Text>
      <BottomSheetModalProvider>
        <SchedulePages
          {...lists}
          storeId="sample"
          scheduleStoreId="sample"
          today={timeZone && appointmentToday(timeZone, Date.now())}
          loggedIn={loggedIn}
          courseOptions={[]}
          teacherOptions={[]}
          mode={mode}
          onChangeMode={onChangeMode}
          availability={availability}
          onChangeAvailability={onChangeAvailability}
          selectedDate={selectedDate}
          onSelectDate={onSelectDate}
          courseId={courseId}
          onSelectCourse={onSelectCourse}
          teacherId={teacherId}
          onSelectTeacher={onSelectTeacher}
          onOpenSession={(session, from) => setOpened(`${from}: ${session.id}`)}
          onOpenCourse={(course, sessions) => setOpened(`${course.id}: ${sessions.length}`)}
        />
      </BottomSheetModalProvider>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F4F5F7' },
  opened: { height: 24, textAlign: 'center', color: '#9CA3AF', fontSize: 11 },
});
