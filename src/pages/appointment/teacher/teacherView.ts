import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { courseTitle, sessionTitle, teacherKey } from '../shared/rules/scheduleRules';
import { isCanceled } from '../shared/rules/states';
import { nullableText } from '../shared/rules/texts';
import { sortByStartAt, startMoment } from '../shared/time/classTimes';

/** A list as a route carries it: as such, or as one text with commas. */
export const asStringArray = (value: unknown): string[] =>
  (Array.isArray(value) ? value : String(value ?? '').split(','))
    .map(item => String(item ?? '').trim())
    .filter(Boolean);

/** What the page was opened with. */
export interface TeacherSubject {
  teacherId: string;
  teacherName: string;
  courseTitles: string[];
  venueNames: string[];
}

export interface CourseRow {
  key: string;
  /** Empty where the course has none. */
  courseId: string;
  title: string;
  count: number;
  next?: AppointmentSession;
}

/** Those that the teacher gives, earliest first. A name or an id that is not given matches nothing. */
const sessionsOf = (
  { teacherId, teacherName }: Pick<TeacherSubject, 'teacherId' | 'teacherName'>,
  sessions: AppointmentSession[],
) =>
  sessions
    .filter(
      session =>
        !isCanceled(session) &&
        ((teacherId !== '' && teacherKey(session) === teacherId) ||
          (teacherName !== '' && session.teacherName === teacherName)),
    )
    .sort(sortByStartAt);

function byNextClass(a: CourseRow, b: CourseRow): number {
  if (!a.next && !b.next) return a.title.localeCompare(b.title);
  return startMoment(a.next ?? {}) - startMoment(b.next ?? {}) || 0;
}

/** The courses of the teacher's sessions, and those that the page was told of. */
function courseRows(
  sessions: AppointmentSession[],
  courses: AppointmentCourse[],
  titles: string[],
  now: number,
) {
  const rows = new Map<string, CourseRow>();
  for (const session of sessions) {
    const courseId = String(session.courseId ?? '');
    const title = sessionTitle(session, courses);
    const key = courseId || title;
    const row = rows.get(key) ?? { key, courseId, title, count: 0 };
    // One that has begun already is told only where no other follows.
    const next = row.next && startMoment(row.next) > now ? row.next : session;
    rows.set(key, { ...row, count: row.count + 1, next });
  }
  for (const title of titles) {
    const course = courses.find(({ id, title: own, name }) => [String(id), own, name].includes(title));
    const courseId = String(course?.id ?? '');
    const key = courseId || title;
    if (!rows.has(key))
      rows.set(key, { key, courseId, title: course ? courseTitle(course) : title, count: 0 });
  }
  return [...rows.values()].sort(byNextClass);
}

/** What the page tells of the teacher. */
export function teacherView(
  subject: TeacherSubject,
  storeSessions: AppointmentSession[],
  courses: AppointmentCourse[],
  now: number,
) {
  const sessions = sessionsOf(subject, storeSessions);
  const titles = sessions.map(session => sessionTitle(session, courses));
  const rooms = sessions.map(({ roomName }) => nullableText(roomName));
  const distinct = (texts: string[]) => [...new Set(texts.filter(Boolean))];
  return {
    sessions,
    name: subject.teacherName || sessions.find(one => one.teacherName)?.teacherName || '老师',
    titles: distinct([...subject.courseTitles, ...titles]),
    venues: distinct([...subject.venueNames, ...rooms]),
    courses: courseRows(sessions, courses, subject.courseTitles, now),
  };
}
