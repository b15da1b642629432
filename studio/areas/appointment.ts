import moment from 'moment-timezone';
import { classHours } from '../data/classHours.ts';
import { nowMs } from '../data/clock.ts';
import {
  BOOKING,
  type Booking,
  COURSES,
  MINUTE,
  RESCHEDULE,
  type Session,
  STORES,
  type Store,
  type Teacher,
  timetable,
} from '../data/timetable.ts';
import { type Area, type Call, type Member, Refusal, text } from '../studio.ts';

const CHECK_IN_MINUTES = 30;
const SESSION = { open: 200, underWay: 300, canceled: 400, ended: 500 };
const CLOSED: Record<number, string> = {
  [SESSION.underWay]: '课程进行中',
  [SESSION.canceled]: '课程已取消',
  [SESSION.ended]: '课程已结束',
};
const CANCELED = [BOOKING.canceled, BOOKING.lateCanceled];
const HISTORY = [...CANCELED, BOOKING.attended, BOOKING.noShow];
/** What the others on a roster have done, in turn. */
const GUESTS = [BOOKING.booked, BOOKING.checkedIn, BOOKING.attended, BOOKING.noShow];

const instant = (at: number) => new Date(at).toISOString();
const local = (at: number, store: Store) => moment.tz(at, store.timeZone).format();
const times = ({ start, end, store }: Session) => ({
  startAt: instant(start),
  endAt: instant(end),
  startAtLocal: local(start, store),
  endAtLocal: local(end, store),
  timeZone: store.timeZone,
});

const storeRecord = ({ storeId, name, address, timeZone }: Store) => ({
  storeKey: storeId,
  storeId,
  name,
  address,
  timeZone,
});

function storeOf(call: Call): Store {
  const key = text(call.data.storeKey);
  const store = key ? STORES.find(one => one.storeId === key) : STORES[0];
  if (!store) throw new Refusal(403, '无权访问该门店');
  return store;
}

function page<Item>(items: Item[], data: Record<string, unknown>) {
  const size = Math.min(Number(data._limit ?? 20), 100);
  const start = (Number(data._page ?? 1) - 1) * size;
  return { list: items.slice(start, start + size), total: items.length };
}

const appointment: Area = studio => {
  const table = studio.use(timetable);
  const hours = studio.use(classHours);
  const leaves = new Map<string, object[]>();
  const feedbacks = new Map<string, object[]>();
  /** The bookings on which a feedback was written. */
  const reviewed = new Set<string>();

  const picture = (call: Call, kind: string, id: string, size = '600x400') =>
    `${call.origin}/media/picture/${kind}-${id}-${size}.png`;

  function stateOf({ canceled, start, end }: Session) {
    if (canceled) return SESSION.canceled;
    if (end <= nowMs()) return SESSION.ended;
    return start <= nowMs() ? SESSION.underWay : SESSION.open;
  }

  function sessionRecord(call: Call, session: Session) {
    const { booked, waiting } = table.seats(session);
    return {
      id: session.id,
      courseId: session.course.id,
      courseTitle: session.course.title,
      teacherId: session.teacher.id,
      teacherName: session.teacher.name,
      teacherAvatarUrl: picture(call, 'teacher', session.teacher.id, '200x200'),
      roomName: session.roomName,
      note: session.course.id === 'pointe' ? '请自备足尖鞋与护垫。' : '',
      ...times(session),
      state: stateOf(session),
      unavailableReason: CLOSED[stateOf(session)] ?? '',
      capacity: session.capacity,
      bookedCount: booked,
      waitlistCount: waiting,
      hourCost: session.course.defaultHourCost,
    };
  }

  function memberSession(call: Call, session: Session) {
    const member = call.member();
    const mine = table.bookings.filter(one => one.session === session && one.memberId === member.id).at(-1);
    const active = mine && !CANCELED.includes(mine.state);
    const { booked } = table.seats(session);
    const affordable = table.balance(member) >= session.course.defaultHourCost;
    const free = booked < session.capacity;
    const reason = CLOSED[stateOf(session)] ?? (affordable ? '' : '可用课时不足');
    return {
      ...sessionRecord(call, session),
      canBook: !active && !reason && free,
      canWaitlist: !active && !reason && !free,
      unavailableReason: reason,
      ...(mine && { myBookingId: mine.id, myBookingState: mine.state }),
      hasActiveParticipation: Boolean(active),
      isFixedClassMemberIncluded: false,
      ...table.terms(session),
      studentRoster: {
        visible: Boolean(active),
        items: ['苏*', '顾**', '叶*', '林小舞'].map((name, i) => ({ id: `${session.id}-${i}`, name })),
      },
    };
  }

  const canCheckIn = ({ state, session }: Booking) =>
    state === BOOKING.booked && nowMs() > session.start - CHECK_IN_MINUTES * MINUTE && nowMs() < session.end;

  function bookingRecord(call: Call, booking: Booking) {
    const { session, reschedule } = booking;
    return {
      id: booking.id,
      sessionId: session.id,
      state: booking.state,
      stateText: '',
      rescheduleState: reschedule?.state ?? 0,
      ...(reschedule && {
        adjustmentId: reschedule.id,
        proposedStartAt: instant(reschedule.proposedStart),
        confirmDeadline: instant(reschedule.deadline),
      }),
      canCancel: [BOOKING.booked, BOOKING.waitlisted].includes(booking.state) && session.start > nowMs(),
      canCheckIn: canCheckIn(booking),
      checkinPolicyText: `开课前 ${CHECK_IN_MINUTES} 分钟至课程结束可签到`,
      cancelPolicyText: '开课前 6 小时可免费取消，之后取消将扣除课时',
      bookedAt: instant(booking.bookedAt),
      courseTitle: session.course.title,
      teacherName: session.teacher.name,
      teacherAvatarUrl: picture(call, 'teacher', session.teacher.id, '200x200'),
      roomName: session.roomName,
      hourCost: session.course.defaultHourCost,
      ...times(session),
      ...table.terms(session, booking.state),
    };
  }

  function bucket({ state, reschedule }: Booking): string {
    if (reschedule?.state === RESCHEDULE.pending) return 'pendingReschedule';
    if (state === BOOKING.waitlisted) return 'waitlisted';
    return HISTORY.includes(state) ? 'history' : 'upcoming';
  }

  /** Runs a write once for each idempotency key. */
  const once = (call: Call, write: (member: Member) => object) => {
    const member = call.member();
    const key = `${member.id}:${text(call.data.idempotencyKey)}`;
    if (!text(call.data.idempotencyKey)) throw new Refusal(400, '缺少幂等键');
    if (!table.answered.has(key)) table.answered.set(key, write(member));
    return table.answered.get(key);
  };

  const courseRecord = (call: Call, store: Store, course: (typeof COURSES)[number]) => ({
    ...course,
    coverUrl: picture(call, 'course', course.id, '800x500'),
    upcomingCount: table.sessions.filter(
      one => one.store === store && one.course === course && one.start > nowMs(),
    ).length,
  });

  const withinRange = (call: Call) => {
    const from = Date.parse(text(call.data.from));
    const to = Date.parse(text(call.data.to));
    return ({ start }: Session) => !(start < from) && !(start >= to);
  };

  const teacher = (call: Call): Teacher => {
    const found = table.teacherOf(call.member());
    if (!found) throw new Refusal(403, '当前账号不是老师');
    return found;
  };

  const listOf = (lists: Map<string, object[]>, { id }: Teacher) => {
    const list = lists.get(id) ?? [];
    lists.set(id, list);
    return list;
  };

  const byStart = (a: Session, b: Session) => a.start - b.start;

  return {
    'GET /server/appointment/public/store/options': call => page(STORES.map(storeRecord), call.data),

    'GET /server/appointment/context': call => {
      const member = call.member();
      const balance = table.balance(member);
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
      const teachers = table.teachersAt(storeOf(call)).map(({ id, name, bio }, i) => ({
        id,
        name,
        bio,
        avatarUrl: picture(call, 'teacher', id, '200x200'),
        upcomingCount: 12 - (i % 12),
      }));
      return { list: teachers.slice(0, Number(call.data._limit ?? 20)), total: teachers.length };
    },

    'GET /server/appointment/public/session/list': call => {
      const store = storeOf(call);
      const { courseId } = call.data;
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
    'GET /server/appointment/session/detail': call => memberSession(call, table.find(call.data.id)),

    'POST /server/appointment/book': call =>
      once(call, member => {
        const session = table.find(call.data.sessionId);
        const { canBook, canWaitlist, unavailableReason, hasActiveParticipation } = memberSession(
          call,
          session,
        );
        if (hasActiveParticipation) throw new Refusal(409, '您已预约该课节');
        if (unavailableReason) throw new Refusal(409, unavailableReason);
        if (!canBook && !(canWaitlist && call.data.joinWaitlistWhenFull))
          throw new Refusal(409, '名额已满，可加入候补');
        const state = canBook ? BOOKING.booked : BOOKING.waitlisted;
        const booking = { id: table.id(), session, memberId: member.id, state, bookedAt: nowMs() };
        table.bookings.push(booking);
        return bookingRecord(call, booking);
      }),

    'POST /server/appointment/cancel': call =>
      once(call, member => {
        const booking = table.own(member, call.data.bookingId);
        if (!bookingRecord(call, booking).canCancel) throw new Refusal(409, '当前预约不可取消');
        const { willDeductOnCancel, cancelHourCost } = table.terms(booking.session, booking.state);
        if (willDeductOnCancel !== call.data.expectedWillDeductOnCancel) {
          throw new Refusal(409, '取消条件已变化，请刷新后重试');
        }
        booking.state = willDeductOnCancel ? BOOKING.lateCanceled : BOOKING.canceled;
        if (booking.reschedule?.state === RESCHEDULE.pending) booking.reschedule.state = RESCHEDULE.expired;
        if (willDeductOnCancel)
          hours.charge(member, cancelHourCost, `逾期取消：${booking.session.course.title}`);
        return bookingRecord(call, booking);
      }),

    'POST /server/appointment/checkIn': call =>
      once(call, member => {
        const booking = table.own(member, call.data.bookingId);
        if (!canCheckIn(booking)) throw new Refusal(409, '未到签到时间');
        booking.state = BOOKING.checkedIn;
        return bookingRecord(call, booking);
      }),

    'POST /server/appointment/reschedule/confirm': call =>
      once(call, member => {
        const booking = table.own(member, call.data.bookingId);
        const { reschedule, session } = booking;
        if (reschedule?.id !== text(call.data.adjustmentId) || reschedule.state !== RESCHEDULE.pending) {
          throw new Refusal(409, '改期已失效');
        }
        reschedule.state = RESCHEDULE.confirmed;
        session.end += reschedule.proposedStart - session.start;
        session.start = reschedule.proposedStart;
        return bookingRecord(call, booking);
      }),

    'GET /server/appointment/myBookings': call => {
      const member = call.member();
      const { bookingFilter, sessionId } = call.data;
      const store = storeOf(call);
      const rows = table.bookings
        .filter(one => one.memberId === member.id && one.session.store === store)
        .filter(
          one =>
            (!bookingFilter || bucket(one) === bookingFilter) && (!sessionId || one.session.id === sessionId),
        )
        .sort(
          (a, b) =>
            Number(bucket(a) === 'history') - Number(bucket(b) === 'history') ||
            byStart(a.session, b.session),
        );
      return page(
        rows.map(one => bookingRecord(call, one)),
        call.data,
      );
    },

    'GET /server/appointment/hourPackages': call => {
      const member = call.member();
      let held = table.held(member);
      const packages = hours.of(member).packages.map(one => {
        const occupiedHours =
          one.state === 1 && one.usageMode !== 2 ? Math.min(held, one.unconsumedHours) : 0;
        held -= occupiedHours;
        return {
          ...one,
          occupiedHours,
          availableHours: one.unconsumedHours - occupiedHours,
          expireAt: instant(one.expireAt),
        };
      });
      return page(packages, call.data);
    },
    'GET /server/appointment/hourLedgers': call => {
      table.settle();
      const { ledgers } = hours.of(call.member());
      const wanted = ledgers.filter(
        one => !call.data.eventType || one.eventType === Number(call.data.eventType),
      );
      return page(
        wanted.map(one => ({ ...one, createdAt: instant(one.createdAt) })),
        call.data,
      );
    },

    'GET /server/appointment/teacher/context': call => {
      const found = table.teacherOf(call.member());
      const stores = found ? table.storesOf(found) : [];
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
      const others = ['苏晴', '顾念', '叶知秋', '程曦', '白露', '江月', '温婉', '宋词'].slice(
        0,
        session.others,
      );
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
      teacher(call);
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
      once(call, () => {
        const { startAt, endAt, reason } = call.data;
        if (!(Date.parse(text(startAt)) < Date.parse(text(endAt)))) throw new Refusal(400, '请假时间不正确');
        const leave = { id: table.id(), startAt, endAt, reason, state: 1 };
        listOf(leaves, teacher(call)).unshift(leave);
        return leave;
      }),
    'GET /server/appointment/teacher/feedbacks': call => page(listOf(feedbacks, teacher(call)), call.data),
    'POST /server/appointment/teacher/feedback': call =>
      once(call, () => {
        const content = text(call.data.content).trim();
        if (!content) throw new Refusal(400, '请填写反馈内容');
        const feedback = {
          id: table.id(),
          type: Number(call.data.type),
          content,
          updatedAt: instant(nowMs()),
        };
        listOf(feedbacks, teacher(call)).unshift(feedback);
        reviewed.add(text(call.data.bookingId));
        return feedback;
      }),
  };
};

export default appointment;
