import type { Choice } from '../pickers/ChoiceList';
import type {
  AppointmentCourse,
  AppointmentSession,
  AppointmentTeacherOption,
  Id,
} from '../shared/api/records';
import {
  courseTitle,
  isSessionFull,
  isToCome,
  sessionDisplayBookable,
  sessionLocalDate,
  sessionTitleFromCourseMap,
  teacherKey,
  teacherOptionDesc,
} from '../shared/rules/scheduleRules';
import { sortByStartAt, startMoment } from '../shared/time/classTimes';
import { addDays, holdsDay, type InstantRange, weekStart } from '../shared/time/time';

export type CourseTitles = ReadonlyMap<Id | undefined, string>;

export const courseTitles = (courses: AppointmentCourse[]): CourseTitles =>
  new Map(courses.map(course => [course.id, courseTitle(course)]));

interface DatedSession {
  session: AppointmentSession;
  /** The store's date on which it begins. */
  date: string;
}

/** A session whose time can't be told has no place in a schedule. */
export const dateSessions = (sessions: AppointmentSession[]): DatedSession[] =>
  sessions.flatMap(session => {
    try {
      return { session, date: sessionLocalDate(session) };
    } catch {
      return [];
    }
  });

export const filterSessions = (sessions: DatedSession[], courseId: string, teacherId: string) =>
  sessions.filter(
    ({ session }) =>
      (!courseId || String(session.courseId) === courseId) &&
      (!teacherId || teacherKey(session) === teacherId),
  );

function groupBy<Key>(sessions: DatedSession[], keyOf: (one: DatedSession) => Key) {
  const groups = new Map<Key, AppointmentSession[]>();
  for (const one of sessions) {
    const group = groups.get(keyOf(one));
    if (group) group.push(one.session);
    else groups.set(keyOf(one), [one.session]);
  }
  return groups;
}

export interface SessionStats {
  totalCount: number;
  bookableCount: number;
}

/** The sessions of one date, earliest first, under each availability filter. */
export interface DaySessions {
  all: AppointmentSession[];
  bookable: AppointmentSession[];
  /** Nothing where not all sessions of the day are there. */
  stats?: SessionStats;
}

const EMPTY_DAY: DaySessions = { all: [], bookable: [], stats: { totalCount: 0, bookableCount: 0 } };

export type DayOf = (date: string) => DaySessions;

/** Looks up a day. Of one that was not read the sessions at hand are not counted, for there may be others. */
export const dayOf =
  (days: ReadonlyMap<string, DaySessions>, loaded?: InstantRange): DayOf =>
  date => {
    const day = days.get(date) ?? EMPTY_DAY;
    return !loaded || holdsDay(loaded, date) ? day : { all: day.all, bookable: day.bookable };
  };

export function sessionsByDate(sessions: DatedSession[], loggedIn: boolean): Map<string, DaySessions> {
  const days = new Map<string, DaySessions>();
  for (const [date, list] of groupBy(sessions, one => one.date)) {
    const all = list.sort(sortByStartAt);
    const bookable = all.filter(session => sessionDisplayBookable(session, loggedIn));
    days.set(date, { all, bookable, stats: { totalCount: all.length, bookableCount: bookable.length } });
  }
  return days;
}

/** Where the first session stands that has not begun yet; when all have, the first. */
export const firstToCome = (sessions: AppointmentSession[], now: number): number =>
  Math.max(
    0,
    sessions.findIndex(session => startMoment(session) > now),
  );

/** What the catalogues count: neither what is over nor what was cancelled. */
export const sessionsToCome = (sessions: DatedSession[], now: number): DatedSession[] =>
  sessions.filter(({ session }) => isToCome(session, now));

export interface CourseListItem {
  course: AppointmentCourse;
  /** Those to come, the next first. */
  relatedSessions: AppointmentSession[];
}

export function courseListItems(courses: AppointmentCourse[], toCome: DatedSession[]): CourseListItem[] {
  const byCourse = groupBy(toCome, ({ session }) => session.courseId);
  return courses.map(course => ({
    course,
    relatedSessions: (byCourse.get(course.id) ?? []).sort(sortByStartAt),
  }));
}

export interface TeacherProfile {
  id: string;
  name: string;
  avatarUrl?: string;
  sessionCount: number;
  /** Of these there are still seats, from now until the end of the week. */
  openThisWeek: number;
  courseTitles: string[];
  venueNames: string[];
  /** The next one with a seat left; without any the next of all, which may have a waiting list. */
  nextSession?: AppointmentSession;
  /** There is a seat left in it. */
  nextIsOpen: boolean;
}

/** The busiest teachers first. */
export function teacherProfiles(
  toCome: DatedSession[],
  titles: CourseTitles,
  { loggedIn, today }: { loggedIn: boolean; today: string },
): TeacherProfile[] {
  const byTeacher = ({ session }: DatedSession) => teacherKey(session);
  const open = toCome.filter(
    ({ session }) => sessionDisplayBookable(session, loggedIn) && !isSessionFull(session),
  );
  const openOf = groupBy(open, byTeacher);
  const nextWeek = today && addDays(weekStart(today), 7);
  const openThisWeek = groupBy(
    open.filter(({ date }) => date < nextWeek),
    byTeacher,
  );
  const profiles = [...groupBy(toCome, byTeacher)].map(([id, list]) => ({
    id,
    name: list[0]?.teacherName || '老师待定',
    avatarUrl: list[0]?.teacherAvatarUrl,
    sessionCount: list.length,
    openThisWeek: openThisWeek.get(id)?.length ?? 0,
    courseTitles: [...new Set(list.map(session => sessionTitleFromCourseMap(session, titles)))],
    venueNames: [...new Set(list.flatMap(({ roomName }) => roomName || []))],
    nextSession: (openOf.get(id) ?? list).sort(sortByStartAt)[0],
    nextIsOpen: openOf.has(id),
  }));
  return profiles.sort((a, b) => b.sessionCount - a.sessionCount);
}

/** What the course filter offers: the store's own options or, without them, its courses. */
export const courseChoices = (options: AppointmentCourse[], items: CourseListItem[]) =>
  options.length > 0
    ? options
    : items.map(({ course, relatedSessions }) => ({
        ...course,
        title: courseTitle(course),
        upcomingCount: relatedSessions.length,
      }));

/** What the teacher filter offers: the store's own options or, without them, the teachers of its sessions. */
export const teacherChoices = (options: AppointmentTeacherOption[], profiles: TeacherProfile[]): Choice[] =>
  options.length > 0
    ? options.map(option => ({
        id: String(option.id),
        title: option.name ?? '',
        desc: teacherOptionDesc(option),
        avatarUrl: option.avatarUrl,
      }))
    : profiles.map(({ id, name, avatarUrl, courseTitles: titles, sessionCount }) => ({
        id,
        title: name,
        desc: joinTitles(titles) || `${sessionCount} 节课表`,
        avatarUrl,
      }));

export const joinTitles = (titles: string[]): string =>
  titles
    .map(title => title.trim())
    .filter(Boolean)
    .join(' / ');
