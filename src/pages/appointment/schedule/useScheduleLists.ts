/*
 * Turns the sessions and the member's choices into what the day, week, course and teacher pages
 * show. The sessions are dated first; one branch filters them into days, from which the week is
 * built, and the other keeps those to come for the course and teacher lists and for the filter
 * options.
 */
import { useDeferredValue } from 'react';
import { useLocale } from '@/i18n/LocaleProvider';
import { useBegun } from '../shared/time/useBegun';
import type { ScheduleProps } from './ScheduleProps';
import {
  emptyDayTitle,
  monthDay,
  namedDays,
  stripDates,
  sumStats,
  type WeekDay,
  weekDates,
  weekScheduleDays,
} from './scheduleDays';
import {
  courseChoices,
  courseListItems,
  courseTitles,
  dateSessions,
  dayOf,
  filterSessions,
  sessionsByDate,
  sessionsToCome,
  teacherChoices,
  teacherProfiles,
} from './scheduleLists';

const rangeTitle = (days: WeekDay[]) =>
  [days[0], days.at(-1)].flatMap(day => (day ? monthDay(day.date) : [])).join(' - ');

/** What the schedule pages show, each list worked out again only when something it is made of changes. */
export function useScheduleLists(props: ScheduleProps) {
  const { courses = [], courseOptions, teacherOptions, today, loggedIn } = props;
  const { courseId, teacherId, availability, selectedDate } = props.choices;
  // Without today there is no date, even if one was selected, and the date strip and the week stay
  // empty.
  const date = today && (selectedDate || today);
  const { locale } = useLocale();

  // A new reply is taken in beside what the member does.
  const sessions = useDeferredValue(props.sessions);
  const scheduleStoreId = useDeferredValue(props.scheduleStoreId);
  // Deferred like the sessions, so that dayOf decides which days were fully read by the range that
  // belongs to them.
  const loaded = useDeferredValue(props.loaded);
  const dated = dateSessions(sessions);
  const sessionsOf = dayOf(sessionsByDate(filterSessions(dated, courseId, teacherId), loggedIn), loaded);

  const courseTitleById = courseTitles(courses);
  // Taken before the course and teacher filters, so that choosing one course doesn't remove the
  // others from the picker.
  const toCome = sessionsToCome(dated, useBegun(sessions));
  const courseItems = courseListItems(courses, toCome);
  const profiles = teacherProfiles(toCome, courseTitleById, { loggedIn, today });
  const courseOptionSource = courseChoices(courseOptions, courseItems);
  const teacherFilterSource = teacherChoices(teacherOptions, profiles);

  const dateOptions = date ? namedDays(stripDates(date, today), today) : [];
  // Another date in the same week gives the same Monday, so the week's days depend on the week and
  // not on the date picked in it.
  const monday = date && weekDates(date)[0];
  const weekDays = monday ? weekScheduleDays(weekDates(monday), today, sessionsOf, availability) : [];

  return {
    date,
    dateOptions,
    scheduleStoreId,
    sessionsOf,
    selectedDateEmptyTitle: emptyDayTitle(date, today, locale),
    courseTitleById,
    weekScheduleDays: weekDays,
    weekSessionStats: sumStats(weekDays),
    weekRangeTitle: rangeTitle(weekDays),
    courseListItems: courseItems,
    teacherProfiles: profiles,
    courseOptionSource,
    teacherFilterSource,
  };
}

export type ScheduleLists = ReturnType<typeof useScheduleLists>;
