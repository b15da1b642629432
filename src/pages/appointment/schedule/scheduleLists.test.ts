/*
 * Checks how raw sessions become dated days, filtered lists, course entries and teacher profiles.
 * The shared fixtures go through dateSessions once, and the tests start from that result; the last
 * one adds sessions of its own. They are declared out of order, so that sorted and unsorted
 * results can be told apart.
 */
import type { AppointmentSession } from '../shared/api/records';
import {
  courseListItems,
  courseTitles,
  dateSessions,
  filterSessions,
  sessionsByDate,
  sessionsToCome,
  teacherChoices,
  teacherProfiles,
} from './scheduleLists';

const session = (
  id: string,
  startAt: string,
  more: Partial<AppointmentSession> = {},
): AppointmentSession => ({
  id,
  startAt,
  endAt: startAt,
  timeZone: 'America/New_York',
  state: 200,
  ...more,
});

// Evening classes in New York: after midnight in UTC, and the clocks change in the night to March 8.
const late = session('late', '2026-03-08T01:30:00Z', { courseId: 1, teacherId: 't1', roomName: 'A' });
/**
 * State 400 keeps it in the day's full list but out of the bookable ones and of those to come.
 * Having no teacherId, it is found by the teacher's name.
 */
const early = session('early', '2026-03-07T14:00:00Z', { courseId: 1, teacherName: '严老师', state: 400 });
const next = session('next', '2026-03-08T23:30:00-04:00', { courseId: 2, teacherId: 't1', roomName: 'B' });
/**
 * The spread comes last in the helper, so this undefined replaces the default zone and
 * dateSessions drops the session.
 */
const zoneless = session('zoneless', '2026-03-08T12:00:00Z', { timeZone: undefined, courseId: 1 });
const dated = dateSessions([late, early, next, zoneless]);
const ids = (sessions: AppointmentSession[] = []) => sessions.map(one => one.id);

test('sessions stand on the store’s dates, earliest first, without those whose time can’t be told', () => {
  const days = sessionsByDate(dated, false);
  expect([...days.keys()]).toEqual(['2026-03-07', '2026-03-08']);
  expect(ids(days.get('2026-03-07')?.all)).toEqual(['early', 'late']);
  expect(ids(days.get('2026-03-07')?.bookable)).toEqual(['late']);
  expect(days.get('2026-03-07')?.stats).toEqual({ totalCount: 2, bookableCount: 1 });
});

test('filters compare ids as text, and teachers without an id by name', () => {
  const found = (courseId: string, teacherId: string) =>
    ids(filterSessions(dated, courseId, teacherId).map(one => one.session));
  // Filtering keeps the order of the input; only the grouping by day or course sorts.
  expect(found('1', '')).toEqual(['late', 'early']);
  expect(found('1', 't1')).toEqual(['late']);
  expect(found('', '严老师')).toEqual(['early']);
});

test('a course has the sessions to come that take place', () => {
  const of = (now: number) =>
    courseListItems([{ id: 1 }, { id: 2 }], sessionsToCome(dated, now)).map(item =>
      ids(item.relatedSessions),
    );
  expect(of(0)).toEqual([['late'], ['next']]);
  // By then late, begun at 01:30 UTC, is over, while next begins at 03:30 UTC on March 9.
  expect(of(Date.parse('2026-03-08T12:00:00Z'))).toEqual([[], ['next']]);
});

test('teachers are told from their sessions, the busiest first', () => {
  const full = session('full', '2026-03-07T16:00:00Z', { teacherId: 't1', capacity: 8, bookedCount: 8 });
  const nextWeek = session('nextWeek', '2026-03-09T16:00:00Z', { teacherId: 't1' });
  const other = session('other', '2026-03-09T17:00:00Z', { teacherName: '严老师' });
  const profiles = teacherProfiles(
    [...sessionsToCome(dated, 0), ...dateSessions([full, nextWeek, other])],
    courseTitles([{ id: 1, title: '把杆' }]),
    { loggedIn: false, today: '2026-03-07' },
  );
  // Of the four sessions of t1, late and next count as open this week: full has no seat, and
  // nextWeek falls on March 9, the Monday at which the count stops. The sessions without a known
  // course share one fallback title.
  expect(profiles).toMatchObject([
    {
      id: 't1',
      name: '老师待定',
      sessionCount: 4,
      openThisWeek: 2,
      courseTitles: ['把杆', '预约课程'],
      venueNames: ['A', 'B'],
    },
    { id: '严老师', name: '严老师', sessionCount: 1, openThisWeek: 0 },
  ]);
  expect(profiles[0]?.nextSession).toBe(late);
  // Only the waiting list is left.
  const booked = dateSessions([nextWeek, full].map(one => ({ ...one, capacity: 8, bookedCount: 8 })));
  // With no seat left anywhere the earliest session is taken, though it stands second in the
  // input.
  const [busy] = teacherProfiles(booked, new Map(), { loggedIn: false, today: '2026-03-07' });
  expect([busy?.nextSession?.id, busy?.nextIsOpen]).toEqual(['full', false]);
  expect(teacherChoices([], profiles)[0]).toMatchObject({ id: 't1', desc: '把杆 / 预约课程' });
});
