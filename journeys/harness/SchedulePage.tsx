/*
 * Shows the booking schedule by itself, fed with the courses and sessions a harness page passes
 * in. The choices live here as state: SchedulePages gets them, reports changes through onChoose,
 * and is drawn again with the result. Opening a session or course leads nowhere and only writes a
 * line above the schedule, where it can be read.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { SafeAreaView, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { SchedulePages } from '@/pages/appointment/schedule/SchedulePages';
import type { ScheduleChoices } from '@/pages/appointment/schedule/ScheduleProps';
import type { AppointmentCourse, AppointmentSession } from '@/pages/appointment/shared/api/records';
import { appointmentToday } from '@/pages/appointment/shared/time/time';

/**
 * The time zone decides which day counts as today. An empty one is handed on as an empty today
 * without any calculation.
 */
interface Props {
  courses: AppointmentCourse[];
  sessions: AppointmentSession[];
  timeZone: string;
  loggedIn?: boolean;
}

/** The schedule with the choices that the booking tab keeps for it. The last thing opened stands above it. */
export function SchedulePage({ loggedIn = false, timeZone, ...lists }: Props) {
  // onChoose brings only the fields that changed, and they are laid over the latest state, so the
  // other choices stay.
  const [choices, setChoices] = useState<ScheduleChoices>({
    mode: 'day',
    availability: 'all',
    selectedDate: '',
    courseId: '',
    teacherId: '',
  });
  // Holds the origin and id of a session, or the id of a course and its number of sessions.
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
          choices={choices}
          onChoose={change => setChoices(now => ({ ...now, ...change }))}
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
