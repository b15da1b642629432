/*
 * Shows teachers their stores, classes, rosters and schedule changes, and takes their leave
 * requests and feedback. Sessions and bookings come from the shared timetable, while leaves,
 * feedback and the set of reviewed bookings live in memory here. Except for the context, handlers
 * go through `teacher`, which refuses an account that isn't a teacher's. Written feedback flows
 * back into the roster as `hasFeedback`.
 */
import { nowMs } from '../data/clock.ts';
import {
  byStart,
  instant,
  page,
  picture,
  sessionRecords,
  storeOf,
  storeRecord,
  withinRange,
} from '../data/sessionRecords.ts';
import { BOOKING, MINUTE, RESCHEDULE, type Teacher, timetable } from '../data/timetable.ts';
import { type Area, type Call, Refusal, text } from '../studio.ts';

/** What the others on a roster have done, in turn. */
const GUESTS = [BOOKING.booked, BOOKING.checkedIn, BOOKING.attended, BOOKING.noShow];

/** What teachers see of their classes, and write. */
const appointmentTeacher: Area = studio => {
  const table = studio.use(timetable);
  const sessionRecord = studio.use(sessionRecords);
  // Keyed by teacher id, newest entry first.
  const leaves = new Map<string, object[]>();
  const feedbacks = new Map<string, object[]>();
  /** The bookings on which a feedback was written. */
  const reviewed = new Set<string>();

  // Refuses with 403, so callers can rely on having a teacher.
  const teacher = (call: Call): Teacher => {
    const found = table.teacherOf(call.member());
    if (!found) throw new Refusal(403, '当前账号不是老师');
    return found;
  };

  const listOf = (lists: Map<string, object[]>, { id }: Teacher) => {
    const list = lists.get(id) ?? [];
    // Stores the list even when it is new. Otherwise an entry that a caller adds to a fresh list
    // would be lost.
    lists.set(id, list);
    return list;
  };

  return {
    'GET /server/appointment/teacher/context': call => {
      // Asks the timetable directly instead of `teacher`, because here an account without a
      // teacher is a normal answer and not a refusal.
      const found = table.teacherOf(call.member());
      const stores = found ? table.storesOf(found) : [];
      // A store that was asked for counts only if this teacher works there. Otherwise `store` is
      // undefined, and the answer is the same as for someone who doesn't teach.
      const store = call.data.storeKey ? stores.find(one => one === storeOf(call)) : stores[0];
      if (!found || !store) return { hasTeacher: false, stores: [], teachers: [] };
      const { id, name } = found;
      const currentTeacher = {
        id,
        name,
        avatarUrl: picture(call, 'teacher', id, '200x200'),
        canSubstitute: true,
      };
      return {
        hasTeacher: true,
        currentTeacher,
        stores: stores.map(storeRecord),
        teachers: [currentTeacher],
        currentStore: storeRecord(store),
      };
    },
    'GET /server/appointment/teacher/sessions': call => {
      const { id } = teacher(call);
      const store = storeOf(call);
      const sessions = table.sessions
        .filter(one => one.store === store && one.teacher.id === id)
        .filter(withinRange(call));
      return page(
        sessions.sort(byStart).map(one => sessionRecord(call, one)),
        call.data,
      );
    },
    'GET /server/appointment/teacher/bookings': call => {
      const { id: teacherId } = teacher(call);
      const session = table.find(call.data.sessionId);
      if (session.teacher.id !== teacherId) throw new Refusal(403, '无权查看该课节');
      // `session.others` sets how many names are taken, 8 at most.
      const others = ['苏晴', '顾念', '叶知秋', '程曦', '白露', '江月', '温婉', '宋词'].slice(
        0,
        session.others,
      );
      // Everything follows from the place `i`, so a guest keeps the same id and state from call to
      // call, and feedback can be matched to it. The four states repeat: guest 4 is booked, like
      // guest 0.
      const guests = others.map((name, i) => ({
        bookingId: `${session.id}-g${i}`,
        sessionId: session.id,
        memberDisplayName: name,
        memberAvatarUrl: picture(call, 'member', String(i), '200x200'),
        memberPhoneMasked: `138****00${i}${i}`,
        bookingState: GUESTS[i % GUESTS.length],
        bookingStateText: '',
        hasFeedback: reviewed.has(`${session.id}-g${i}`),
      }));
      // Bookings made through the app, in whatever state, canceled ones included. They go ahead of
      // the invented guests.
      const own = table.bookings
        .filter(one => one.session === session)
        .map(one => ({
          bookingId: one.id,
          sessionId: session.id,
          memberDisplayName: studio.members.find(member => member.id === one.memberId)?.nickname ?? '',
          memberAvatarUrl: '',
          memberPhoneMasked: '138****0000',
          bookingState: one.state,
          bookingStateText: '',
          hasFeedback: reviewed.has(String(one.id)),
        }));
      return page([...own, ...guests], call.data);
    },
    'GET /server/appointment/teacher/adjustments': call => {
      // Called only for its refusal; the two adjustments are the same for every teacher.
      teacher(call);
      // Three days from the moment of the call, so the proposed times move along with the clock.
      const start = nowMs() + 3 * 24 * 60 * MINUTE;
      const make = (id: string, type: number, state: number, reason: string) => ({
        id,
        type,
        state,
        reason,
        proposedStartAt: instant(start),
        proposedEndAt: instant(start + 75 * MINUTE),
      });
      return page(
        [
          make('a1', 1, RESCHEDULE.pending, '教室维护，改至次日'),
          make('a2', 2, RESCHEDULE.confirmed, '代吴老师授课'),
        ],
        call.data,
      );
    },
    'GET /server/appointment/teacher/leaves': call => page(listOf(leaves, teacher(call)), call.data),
    'POST /server/appointment/teacher/leave': call =>
      table.once(call, () => {
        const { startAt, endAt, reason } = call.data;
        // The negation matters: an unreadable date parses to NaN, for which every comparison is
        // false, so it is refused along with equal or reversed times.
        if (!(Date.parse(text(startAt)) < Date.parse(text(endAt)))) throw new Refusal(400, '请假时间不正确');
        const leave = { id: table.id(), startAt, endAt, reason, state: 1 };
        listOf(leaves, teacher(call)).unshift(leave);
        return leave;
      }),
    'GET /server/appointment/teacher/feedbacks': call => page(listOf(feedbacks, teacher(call)), call.data),
    'POST /server/appointment/teacher/feedback': call =>
      table.once(call, () => {
        const content = text(call.data.content).trim();
        if (!content) throw new Refusal(400, '请填写反馈内容');
        const feedback = {
          id: table.id(),
          type: Number(call.data.type),
          content,
          updatedAt: instant(nowMs()),
        };
        // `teacher(call)` throws before anything is stored, so a refused account leaves no
        // feedback and no reviewed mark.
        listOf(feedbacks, teacher(call)).unshift(feedback);
        // Kept as text because the roster looks ids up as strings, both the invented guests' and
        // `String(one.id)`.
        reviewed.add(text(call.data.bookingId));
        return feedback;
      }),
  };
};

export default appointmentTeacher;
