/*
 * Pins down how teacherView picks a teacher's sessions and builds the course rows, and how
 * asStringArray reads lists from a route.
 */
import { asStringArray, teacherView } from './teacherView';

const subject = { teacherId: 't1', teacherName: '', courseTitles: [], venueNames: [] };
/**
 * The id doubles as the day in March, so the expected ids also show the order in time. It has to
 * stay a single digit to give a valid date.
 */
const session = (id: number, more: object) => ({ id, startAt: `2026-03-0${id}T10:00:00Z`, ...more });

test('lists as routes carry them', () => {
  expect([' a, b ,,c', ['a ', '', 'b'], undefined].map(asStringArray)).toEqual([
    ['a', 'b', 'c'],
    ['a', 'b'],
    [],
  ]);
});

test('the sessions of one teacher', () => {
  const sessions = [
    session(3, { teacherId: 't1', teacherName: '周雨桐' }),
    session(2, { teacherName: '' }),
    session(1, { teacherName: '周雨桐' }),
    session(4, { teacherId: 't1', state: 400 }),
  ];
  // Runs with no courses and with 0 as the present, so only the choice and order of sessions
  // count.
  const found = (more: object) =>
    teacherView({ ...subject, ...more }, sessions, [], 0).sessions.map(({ id }) => id);
  expect(found({})).toEqual([3]);
  // Session 3 matches by id and by name but is listed once, session 1 matches by name alone, and
  // session 4 is left out for its state.
  expect(found({ teacherName: '周雨桐' })).toEqual([1, 3]);
  expect(found({ teacherId: '' })).toEqual([]);
});

test('the courses of a teacher, the next to take place first', () => {
  const sessions = [
    session(4, { teacherId: 't1', courseId: 7 }),
    session(2, { teacherId: 't1', courseId: 8, courseTitle: '把杆塑形', roomName: '天鹅教室' }),
    session(5, { teacherId: 't1', courseId: 7 }),
  ];
  const courses = [
    { id: 7, name: '足尖入门' },
    { id: 9, title: '剧目' },
  ];
  const titles = ['足尖入门', '9', 'A 班'];
  // Session 4 began two hours before this, so course 7 names session 5 as its next. Session 2 has
  // begun too but stays, having no follower.
  const now = Date.parse('2026-03-04T12:00:00Z');
  const view = teacherView({ ...subject, courseTitles: titles }, sessions, courses, now);
  // The title 9 finds its course by id. The last two rows are sorted by the same localeCompare, so
  // the test doesn't depend on how the runtime's locale orders the two scripts.
  expect(view.courses.map(({ title, count, courseId, next }) => [title, count, courseId, next?.id])).toEqual([
    ['把杆塑形', 1, '8', 2],
    ['足尖入门', 2, '7', 5],
    ...[
      ['剧目', 0, '9', undefined],
      ['A 班', 0, '', undefined],
    ].sort(([a], [b]) => String(a).localeCompare(String(b))),
  ]);
  expect([view.name, view.venues]).toEqual(['老师', ['天鹅教室']]);
});
