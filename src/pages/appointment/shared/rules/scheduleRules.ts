/*
 * Holds the fixed choices of the schedule screens and words sessions, days, courses and teachers
 * for them. What a session offers is decided in the states module; here that answer is combined
 * with whether somebody is signed in and with the counts of places. Dates come from the session's
 * own time zone and not from the device. Missing names and counts get a default text or 0, while
 * times are handed to the parsers as they are.
 */
import type { AppointmentCourse, AppointmentSession, AppointmentTeacherOption, Id } from '../api/records';
import { sameId } from '../api/sameId';
import { startMoment } from '../time/classTimes';
import { addDays, instantToCalendarDateTime, parseRFC3339 } from '../time/time';
import {
  isCanceled,
  sessionBookable,
  sessionParticipationText,
  sessionPublicBookable,
  sessionStateText,
} from './states';
import { formatDuration, nullableText, sessionUnavailableText } from './texts';

type Course = Partial<AppointmentCourse>;
type Session = Partial<AppointmentSession>;

export type ScheduleMode = 'day' | 'week' | 'course' | 'teacher';
export type AvailabilityFilter = 'all' | 'bookable';

/** In the order of the tabs and of the pages behind them. */
export const modeTabs: { key: ScheduleMode; title: string }[] = [
  { key: 'day', title: '日课表' },
  { key: 'week', title: '周课表' },
  { key: 'course', title: '课程' },
  { key: 'teacher', title: '老师' },
];

export const availabilityFilterOptions: { key: AvailabilityFilter; title: string }[] = [
  { key: 'all', title: '全部' },
  { key: 'bookable', title: '可预约' },
];

/**
 * The keywords are searched in a lowercased title, so they must be lower case themselves. One
 * title may fall into several categories: 'RAD 三级 1V1' is both rad and private.
 */
export const courseFilterCategories = [
  { key: 'all', title: '全部', keywords: [] },
  { key: 'adult', title: '成人课', keywords: ['成人', '基础', '芭蕾'] },
  { key: 'rad', title: 'RAD 考级', keywords: ['rad', '考级'] },
  { key: 'private', title: '私教', keywords: ['私教', '1v1', '一对一'] },
  { key: 'posture', title: '体态矫正', keywords: ['体态', '矫正', '塑形'] },
];

export function courseOptionMatchesFilterCategory(option: Course, categoryKey: string): boolean {
  if (categoryKey === 'all') return true;
  const title = (option.title ?? '').toLowerCase();
  const category = courseFilterCategories.find(one => one.key === categoryKey);
  // An unknown key has no category and matches nothing, and neither does 'all' get here with its
  // empty list.
  return category?.keywords.some(keyword => title.includes(keyword)) ?? false;
}

export const courseTitle = (course?: Course | null): string => course?.title || course?.name || '预约课程';

const ownTitle = (session: Session) => session.courseTitle || session.courseName;

/**
 * The session's own title goes first; a course that isn't found leaves the default of courseTitle.
 */
export const sessionTitle = (session: Session, courses: Course[] = []): string =>
  ownTitle(session) || courseTitle(courses.find(course => sameId(course.id, session.courseId)));

/**
 * The map compares ids strictly, type included: a title stored under 12 is not found for '12'.
 * Build its keys from ids in the form that the sessions carry.
 */
export const sessionTitleFromCourseMap = (
  session: Session,
  titleById: ReadonlyMap<Id | undefined, string>,
): string => ownTitle(session) || titleById.get(session.courseId) || courseTitle();

/** Where it takes place, and how many have booked it. */
export const sessionPlaces = ({ roomName, bookedCount, capacity }: Session): string =>
  `${roomName || '场地待定'} · 已约 ${bookedCount ?? 0}/${capacity ?? 0}`;

/** A member can still come to it. */
export const isToCome = (session: Session, now: number): boolean =>
  startMoment(session) > now && !isCanceled(session);

/** By which the sessions of one teacher are told from those of others. */
export const teacherKey = ({ teacherId, teacherName }: Session): string =>
  String(teacherId || teacherName || 'unknown');

/** The store's date on which it begins. */
export const sessionLocalDate = ({ startAt = '', timeZone = '' }: Session): string =>
  instantToCalendarDateTime(startAt, timeZone).slice(0, 10);

export function sessionDuration(session: Session): string {
  // Both ends become instants before they are subtracted, so their offsets may differ: 15:30Z to
  // 17:00Z gives 90 minutes.
  const minutes = (parseRFC3339(session.endAt).epochMs - parseRFC3339(session.startAt).epochMs) / 60_000;
  return minutes > 0 ? formatDuration(minutes) : '时长待定';
}

/**
 * In the order of getUTCDay, where Sunday is 0.
 */
const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/** What a day is called on the store's `today`, or without one that is known. Both are "YYYY-MM-DD". */
export function localDayLabel(date: string, today = ''): string {
  if (today === date) return '今天';
  // An empty today must not reach addDays, so it is tested first.
  if (today && addDays(today, 1) === date) return '明天';
  // A bare date is parsed as midnight UTC, so its weekday is read in UTC too; getDay would give
  // the day before wherever the zone lies west of it. An invalid date gives NaN as index and ends
  // as an empty text.
  return WEEKDAYS[new Date(date).getUTCDay()] ?? '';
}

/** A count that is missing never makes it full. */
export const isSessionFull = ({ bookedCount, capacity }: Session): boolean =>
  Number(bookedCount) >= Number(capacity);

/**
 * A guest is judged by the session's state alone; canBook and canWaitlist count for a signed-in
 * member.
 */
export const sessionDisplayBookable = (session: Session, signedIn: boolean): boolean =>
  signedIn ? sessionBookable(session) : sessionPublicBookable(session);

export function sessionDisplayActionText(session: Session, signedIn: boolean): string {
  const participation = signedIn && sessionParticipationText(session);
  // This goes before the test for booking, because a member who takes part already can't book
  // again and would read '不可约' instead of '已预约'.
  if (participation) return participation;
  if (!sessionDisplayBookable(session, signedIn)) return '不可约';
  // Bookable and full means the waitlist: 8 of 8 gives '候补', 3 of 8 gives '可约'.
  return isSessionFull(session) ? '候补' : '可约';
}

/** Why it can't be booked. */
export const sessionDisplayUnavailableText = (session: Session, signedIn: boolean): string =>
  signedIn
    ? sessionParticipationText(session) || sessionUnavailableText(session)
    : nullableText(session.unavailableReason) || sessionStateText(session.state);

/**
 * Parts that are false or empty vanish together with their separator.
 */
const described = (...parts: (string | false)[]) => parts.filter(Boolean).join(' · ');

/**
 * A cost of 0 is still shown, as '0 课时'; null, undefined and an empty text drop the part. A null
 * upcomingCount escapes the default, but null > 0 is false and so reads as no classes.
 */
export const courseOptionDesc = ({ durationMinutes, defaultHourCost, upcomingCount = 0 }: Course): string =>
  described(
    formatDuration(durationMinutes),
    (defaultHourCost ?? '') !== '' && `${defaultHourCost} 课时`,
    upcomingCount > 0 ? `近期开课 ${upcomingCount}` : '暂无近期排课',
  );

export const teacherOptionDesc = ({ bio, upcomingCount }: Partial<AppointmentTeacherOption>): string =>
  described(nullableText(bio, '授课老师'), `${upcomingCount ?? 0} 节近期课表`);
