/*
 * Answers what a visitor can browse before booking: stores, courses, teachers and sessions, plus
 * the booking context of a signed-in member. The handlers read the shared timetable and change
 * nothing in it. Most pick a store with `storeOf` first, then shape records and cut them to a
 * page. The course options differ from the course list only in a page limit of 100, which
 * overrides the caller's.
 */
import { nowMs } from '../data/clock.ts';
import {
  byStart,
  page,
  picture,
  sessionRecords,
  storeOf,
  storeRecord,
  withinRange,
} from '../data/sessionRecords.ts';
import { COURSES, STORES, type Store, timetable } from '../data/timetable.ts';
import { type Area, type Call, Refusal, text } from '../studio.ts';

/** What can be booked, and where. */
const appointment: Area = studio => {
  const table = studio.use(timetable);
  const sessionRecord = studio.use(sessionRecords);

  // Store and course are compared by identity, so both must be the very objects that the
  // timetable's sessions hold. A session that has already started no longer counts.
  const courseRecord = (call: Call, store: Store, course: (typeof COURSES)[number]) => ({
    ...course,
    coverUrl: picture(call, 'course', course.id, '800x500'),
    upcomingCount: table.sessions.filter(
      one => one.store === store && one.course === course && one.start > nowMs(),
    ).length,
  });

  return {
    'GET /server/appointment/public/store/options': call => page(STORES.map(storeRecord), call.data),

    'GET /server/appointment/context': call => {
      const member = call.member();
      const balance = table.balance(member);
      // `balance` is read once and used twice, so the member and the package summary can't
      // disagree.
      const user = {
        userId: `u${member.id}`,
        phone: member.phone,
        name: member.nickname,
        remainingHourBalance: balance,
      };
      return {
        stores: STORES.map(storeRecord),
        members: [user],
        currentStore: storeRecord(storeOf(call)),
        currentMember: user,
        packageSummary: { remainingHourBalance: balance },
      };
    },

    'GET /server/appointment/public/course/list': call =>
      page(
        COURSES.map(course => courseRecord(call, storeOf(call), course)),
        call.data,
      ),
    'GET /server/appointment/public/course/options': call =>
      page(
        COURSES.map(course => courseRecord(call, storeOf(call), course)),
        { ...call.data, _limit: 100 },
      ),
    'GET /server/appointment/public/course/detail': call => {
      const course = COURSES.find(one => one.id === text(call.data.id));
      if (!course) throw new Refusal(404, '课程不存在');
      return courseRecord(call, storeOf(call), course);
    },
    'GET /server/appointment/public/teacher/options': call => {
      // `upcomingCount` comes from the place in the list, not from sessions: place 0 gives 12,
      // place 11 gives 1, and place 12 starts again at 12.
      const teachers = table.teachersAt(storeOf(call)).map(({ id, name, bio }, i) => ({
        id,
        name,
        bio,
        avatarUrl: picture(call, 'teacher', id, '200x200'),
        upcomingCount: 12 - (i % 12),
      }));
      // `total` counts the teachers before the cut, so a caller can tell that there are more than
      // the 20 shown by default.
      return { list: teachers.slice(0, Number(call.data._limit ?? 20)), total: teachers.length };
    },

    'GET /server/appointment/public/session/list': call => {
      const store = storeOf(call);
      const { courseId } = call.data;
      // The filters yield a new array, which keeps `sort` from reordering the timetable itself.
      // Without a `courseId`, the sessions of all courses at the store pass.
      const sessions = table.sessions
        .filter(one => one.store === store && (!courseId || one.course.id === courseId))
        .filter(withinRange(call))
        .sort(byStart);
      return page(
        sessions.map(one => sessionRecord(call, one)),
        call.data,
      );
    },
    'GET /server/appointment/public/session/detail': call => sessionRecord(call, table.find(call.data.id)),
  };
};

export default appointment;
