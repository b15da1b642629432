/*
 * Lets members pick a store, browse its schedule and go on to sessions, courses and their own
 * bookings. The choices of mode, day, course and teacher are held here; the day and the mode steer
 * what useTabData reads, and the schedule pages send changes back through onChoose. Reminders are
 * read apart from the schedule, and their bookings mark the member's own sessions before these are
 * shown. The same component serves as a tab and as a pushed page.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useLateWrite } from '@/components/useLateWrite';
import { useTime } from '@/components/useTime';
import { StorePicker } from './pickers/StorePicker';
import { SchedulePages } from './schedule/SchedulePages';
import type { ScheduleChoices } from './schedule/ScheduleProps';
import type { AppointmentCourse, AppointmentSession, AppointmentStore } from './shared/api/records';
import type { ScheduleMode } from './shared/rules/scheduleRules';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { appointmentToday } from './shared/time/time';
import { APPOINTMENT_PAGE_BACKGROUND } from './shared/ui/pageStyle';
import { markOwnSessions } from './tab/ownBookings';
import type { BookingReminderGroup } from './tab/reminder';
import { TabBody } from './tab/TabBody';
import { TabHeader } from './tab/TabHeader';
import { resolveDateParam, resolveModeParam } from './tab/tabParams';
import { useReminder } from './tab/useReminder';
import { useTabData } from './tab/useTabData';

export const screenProps = { options: standardOptions('约课') };

/** Empty for a zone that nobody knows. */
function todayIn(timeZone: string, now: number): string {
  // An unknown zone, such as the empty one before a store is loaded, may make the date calculation
  // throw; that must not bring down the whole page.
  try {
    return appointmentToday(timeZone, now);
  } catch {
    return '';
  }
}

/** Where members choose a store and a class. */
export default function AppointmentIndex() {
  const navigation = useAppNavigation();
  const params = useParams<'appointment'>();
  // Under its own route name this is a pushed page with a back button; under another name it is
  // the tab, which has nothing to go back to.
  const isTab = useRoute().name !== 'appointment';
  const goBack = useGoBack();
  const inView = useIsFocused();
  const { loggedIn, ensureLogin } = useAppointmentLogin();

  // The route is read once, when the page is first shown. Parameters that change later do not move
  // the choices.
  const [choices, setChoices] = useState<ScheduleChoices>(() => ({
    mode: resolveModeParam(params.mode),
    availability: 'all',
    selectedDate: resolveDateParam(params.date),
    courseId: String(params.filterCourseId ?? ''),
    teacherId: String(params.teacherId ?? ''),
  }));
  // Works on the latest state, so two changes within one event add up instead of the second
  // undoing the first.
  const choose = (change: Partial<ScheduleChoices>) => setChoices(now => ({ ...now, ...change }));
  const { selectedDate } = choices;

  const tab = useTabData({
    inView,
    loggedIn,
    routeStoreId: String(params.storeId ?? ''),
    date: selectedDate,
    week: choices.mode === 'week',
  });
  // Two ids are kept apart: storeId is the store chosen, used for reminders and bookings, while
  // scheduleStoreId goes along with the sessions and courses shown.
  const { storeId, scheduleStoreId, selectStore } = tab;
  const reminder = useReminder(storeId, tab.context?.currentMember?.userId);
  // The schedule pages need a list, so undefined becomes an empty one here; further down
  // tab.sessions itself still tells whether sessions have been read.
  const sessions = markOwnSessions(tab.sessions ?? [], reminder.bookings);

  const timeZone = tab.store?.timeZone ?? '';
  const today = useTime(now => todayIn(timeZone, now));
  // Remembers the last known day, so that a change of day can be noticed while rendering.
  const [lastToday, setLastToday] = useState(today);
  // Setting state during rendering is fine here because the condition is false on the next pass.
  // An empty today, from an unknown zone, is passed over and does not count as a new day.
  if (today && today !== lastToday) {
    // With lastToday 2030-03-04 and today 2030-03-05, a selected 2030-03-04 is cleared while
    // 2030-03-06 stays. The first day to become known clears nothing, so a date from the route
    // survives the loading of the store.
    setLastToday(today);
    // A day that has gone by meanwhile is not what the member comes back for.
    if (lastToday && selectedDate < today) choose({ selectedDate: '' });
  }

  // Course and teacher filters belong to the store that is left and would hide the classes of the
  // next one; mode, availability and day are kept.
  const chooseStore = (store: AppointmentStore) => {
    choose({ courseId: '', teacherId: '' });
    selectStore(store);
  };
  // The reminders are read again only if they had failed, while the tab data is retried
  // regardless.
  const retry = () => {
    tab.retry();
    if (reminder.failed) void reminder.reload();
  };
  useLateWrite(tab.retry);
  // A reminder may stand for several bookings; the first of the group is the one opened.
  const openReminder = ({ bookings: [booking] }: BookingReminderGroup) => {
    if (!ensureLogin()) return;
    navigation.push('appointment/booking', {
      storeId,
      bookingId: booking.id,
      sessionId: booking.sessionId,
    });
  };
  // The return values let the detail page lead back to this very view. With no day selected, today
  // is sent, so the way back names a day even then.
  const openSession = (session: AppointmentSession, returnMode: ScheduleMode) =>
    navigation.push('appointment/detail', {
      storeId: scheduleStoreId,
      sessionId: session.id,
      courseId: session.courseId,
      initialSession: session,
      returnMode,
      returnDate: selectedDate || today,
      returnCourseId: choices.courseId,
      returnTeacherId: choices.teacherId,
    });
  // The sessions go along as first content; the course page filters them by course id once more.
  const openCourse = (course: AppointmentCourse, sessions: AppointmentSession[]) =>
    navigation.push('appointment/course', {
      storeId: scheduleStoreId,
      courseId: course.id,
      sessionCount: sessions.length,
      initialCourse: course,
      initialSessions: sessions,
    });

  // A failed reminder read shows as a failure only when sessions are there, so it does not get in
  // the way of the first load. The picker names the store as loading when its id is known but its
  // record is not, and invites a choice when there is no id.
  return (
    <View style={styles.page}>
      <TabHeader
        storePicker={
          <StorePicker
            visible={tab.resolved && storeId !== ''}
            disabled={!tab.resolved}
            activeStoreId={storeId}
            selectedStoreName={tab.store?.name ?? (storeId && tab.loading ? '门店加载中' : '选择门店')}
            stores={tab.stores}
            loading={tab.storesLoading || tab.loading}
            failed={tab.view === 'error'}
            onOpenOptions={tab.readStores}
            onSelectStore={chooseStore}
          />
        }
        onBack={isTab ? undefined : goBack}
        reminder={reminder}
        onOpenReminder={openReminder}
        onOpenMyBookings={() => ensureLogin() && navigation.push('appointment/my', { storeId })}
      />
      <TabBody {...tab} failed={tab.failed || (reminder.failed && tab.sessions !== undefined)} retry={retry}>
        <SchedulePages
          storeId={storeId}
          today={today}
          loggedIn={loggedIn}
          courses={tab.courses}
          sessions={sessions}
          scheduleStoreId={scheduleStoreId}
          loaded={tab.loaded}
          loading={tab.loading || !tab.failed}
          courseOptions={tab.courseOptions}
          teacherOptions={tab.teacherOptions}
          choices={choices}
          onChoose={change => {
            // The choice is applied first; picking a day then doubles as a second attempt at
            // reminders that failed. Clearing the day gives an empty string and does not trigger
            // it.
            choose(change);
            if (change.selectedDate && reminder.failed) void reminder.reload();
          }}
          onOpenSession={openSession}
          onOpenCourse={openCourse}
        />
      </TabBody>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: APPOINTMENT_PAGE_BACKGROUND } });
