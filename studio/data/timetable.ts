/*
 * Builds a timetable of sessions for four sample stores around the current time, and keeps the
 * bookings, seats and idempotent answers that go with it in memory. Sessions are planned once,
 * when a Timetable is constructed, and sample bookings are then laid over them. Seat counts, held
 * hours and lookups of a booking go through a getter that first settles classes already over,
 * which moves their states and charges class hours, so reading can write. Bookings point at the
 * session objects themselves.
 */
import moment from 'moment-timezone';
import {
  type Call,
  type Member,
  Refusal,
  SAMPLE_ACADEMY_TEACHER,
  SAMPLE_TEACHER,
  type Studio,
  text,
} from '../studio.ts';
import { classHours } from './classHours.ts';
import { nowMs } from './clock.ts';

export interface Store {
  storeId: string;
  name: string;
  address: string;
  timeZone: string;
  /** Sessions a day, and how many teachers share them. */
  load: number;
  teachers: number;
}

export interface Course {
  id: string;
  title: string;
  description: string;
  durationMinutes: number;
  defaultHourCost: number;
  defaultCapacity: number;
}

export interface Teacher {
  id: string;
  name: string;
  bio: string;
}

/**
 * Hand on the object itself, not a copy: seats() finds a session's bookings with ===, so a copy
 * would seem to have none.
 */
export interface Session {
  id: string;
  store: Store;
  course: Course;
  teacher: Teacher;
  roomName: string;
  start: number;
  end: number;
  capacity: number;
  /** Seats and waiting places taken by members whom nobody signs in as. */
  others: number;
  waiting: number;
  canceled: boolean;
}

export const BOOKING = {
  booked: 100,
  waitlisted: 150,
  checkedIn: 200,
  attended: 300,
  canceled: 400,
  lateCanceled: 500,
  noShow: 600,
};
export const RESCHEDULE = { pending: 100, confirmed: 200, expired: 300 };

export interface Booking {
  id: number;
  session: Session;
  memberId: number;
  state: number;
  bookedAt: number;
  reschedule?: { id: string; state: number; proposedStart: number; deadline: number };
}

export const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const FREE_CANCEL_MINUTES = 360;

export const STORES: Store[] = [
  {
    storeId: 'jingan',
    name: '静安芭蕾中心',
    address: '上海市静安区南京西路 1788 号 5 楼',
    timeZone: 'Asia/Shanghai',
    load: 9,
    teachers: 6,
  },
  {
    storeId: 'xuhui',
    name: '徐汇滨江店',
    address: '上海市徐汇区龙腾大道 2350 号',
    timeZone: 'Asia/Shanghai',
    load: 6,
    teachers: 4,
  },
  {
    storeId: 'newyork',
    name: '纽约林肯中心店',
    address: '132 W 65th St, New York',
    timeZone: 'America/New_York',
    load: 5,
    teachers: 4,
  },
  {
    storeId: 'academy',
    name: '虹桥舞蹈学院',
    address: '上海市闵行区申长路 988 号',
    timeZone: 'Asia/Shanghai',
    load: 60,
    teachers: 200,
  },
];

export const COURSES: Course[] = [
  ['basic', '成人芭蕾零基础', '从站姿、手位与脚位开始，适合没有舞蹈经验的学员。', 75, 1, 16],
  ['barre', '把杆塑形', '以把杆练习为主，改善体态，提升核心力量。', 60, 1, 14],
  ['center', '芭蕾进阶 · 中间练习', '需要一年以上基础，练习中间组合、旋转与小跳。', 90, 1.5, 12],
  ['pointe', '足尖入门', '需经老师评估，学习立足尖的基本方法与足部训练。', 60, 1.5, 8],
  ['variation', '剧目变奏《吉赛尔》', '学习第一幕变奏，课程末录像留念。', 90, 2, 10],
  ['stretch', '柔韧与拉伸', '舒缓拉伸与呼吸，适合课后放松。', 45, 0.5, 20],
  ['kids', '少儿芭蕾启蒙', '4 至 6 岁，在音乐与游戏中认识芭蕾。', 45, 1, 12],
].map(([id, title, description, durationMinutes, defaultHourCost, defaultCapacity]) => ({
  id: String(id),
  title: String(title),
  description: String(description),
  durationMinutes: Number(durationMinutes),
  defaultHourCost: Number(defaultHourCost),
  defaultCapacity: Number(defaultCapacity),
}));

const SURNAMES = '周吴郑王冯陈蒋沈韩杨朱秦许何吕张孔曹严华';
const GIVEN = ['雨桐', '思远', '清妍', '若兰', '子墨', '安琪', '书瑶', '景行', '知夏', '明轩'];

/**
 * Surnames change with each teacher and given names after every twenty, so the 20 by 10
 * combinations give 200 different names; i = 21 takes the second of both.
 */
const TEACHERS: Teacher[] = Array.from({ length: 200 }, (_, i) => ({
  id: `t${i + 1}`,
  name: `${SURNAMES[i % SURNAMES.length]}${GIVEN[Math.floor(i / SURNAMES.length) % GIVEN.length]}`,
  bio: i % 3 === 0 ? '前国家芭蕾舞团独舞演员，教学经验十年。' : '毕业于舞蹈学院芭蕾舞系，擅长成人基础训练。',
}));

/**
 * Wraps round the list, so n may be larger than it but not negative, and the list must not be
 * empty: the cast would hide an undefined.
 */
const pick = <Item>(items: Item[], n: number): Item => items[n % items.length] as Item;

/**
 * Plans 54 days, from 14 days back to 39 ahead, counted from midnight in the store's own time
 * zone. Nothing random goes in, so the same store and day of planning give the same sessions.
 */
function plan(store: Store, from: number): Session[] {
  const sessions: Session[] = [];
  const today = moment.tz(from, store.timeZone).startOf('day');
  for (let day = -14; day < 40; day++) {
    const date = today.clone().add(day, 'days');
    for (let n = 0; n < store.load; n++) {
      // Each day adds 7, the number of courses, so slot n shows the same course every day while
      // teacher, free seats and cancellations shift. Adding a course changes that pattern.
      const mix = (day + 14) * 7 + n * 3;
      const course = pick(COURSES, mix);
      // Spreads the slots over twelve hours from 9:00, rounded down to quarter hours. With a load
      // of 9, n = 1 falls 80 minutes in, becomes 75 and starts at 10:15; with a load of 60,
      // neighbouring slots can share a start.
      const minutes = 9 * 60 + Math.floor((n * 12 * 60) / store.load / 15) * 15;
      const start = date.clone().add({ hours: Math.floor(minutes / 60), minutes: minutes % 60 });
      // Every fifth mix is sold out: 15 fills all 14 seats of its course and leaves 15 % 4 = 3
      // waiting. Otherwise the remainder keeps others below the capacity, as 16 gives 4 of 12.
      const full = mix % 5 === 0;
      sessions.push({
        id: `${store.storeId}-${date.format('YYYYMMDD')}-${n + 1}`,
        store,
        course,
        teacher: pick(TEACHERS.slice(0, store.teachers), mix + n),
        roomName: `${pick(['天鹅', '吉赛尔', '胡桃夹子'], n)}教室`,
        start: start.valueOf(),
        end: start.valueOf() + course.durationMinutes * MINUTE,
        capacity: course.defaultCapacity,
        others: full ? course.defaultCapacity : mix % course.defaultCapacity,
        waiting: full ? mix % 4 : 0,
        canceled: mix % 41 === 0,
      });
    }
  }
  return sessions;
}

/** Have a seat in a class to come. */
const SEATED = [BOOKING.booked, BOOKING.checkedIn];
const OPEN = [...SEATED, BOOKING.waitlisted];
/** What becomes of those who have not checked in. */
const AFTER_CLASS: Record<number, number> = {
  [BOOKING.booked]: BOOKING.noShow,
  [BOOKING.waitlisted]: BOOKING.canceled,
};

export class Timetable {
  sessions: Session[];
  private taken: Booking[] = [];
  /** The answers to writes by their idempotency key: a repeated write gets the first answer again. */
  private answered = new Map<string, unknown>();
  private count = 0;

  private studio: Studio;

  constructor(studio: Studio) {
    this.studio = studio;
    const now = nowMs();
    // The order counts: fillFor() chooses from the planned sessions, and cancelOne() must see the
    // bookings it made so as to leave them alone.
    this.sessions = STORES.flatMap(store => plan(store, now));
    const [member] = studio.members;
    if (member) this.fillFor(member, now);
    this.cancelOne(now);
  }

  id = () => ++this.count;

  /** The sample teacher has a class that doesn't take place. */
  private cancelOne(now: number) {
    const booked = new Set(this.taken.map(one => one.session));
    const session = this.sessions.find(
      one => one.teacher === TEACHERS[0] && one.start > now + DAY && !booked.has(one),
    );
    if (session) session.canceled = true;
  }

  /** What the sample member finds: a class to check in to, one that costs hours to cancel, a reschedule, and a past. */
  private fillFor(member: Member, now: number) {
    const store = STORES[0] as Store;
    // Rounds up to the next five minutes: at 10:02, 15 minutes ahead is 10:17 and becomes 10:20.
    const at = (minutes: number) => Math.ceil((now + minutes * MINUTE) / (5 * MINUTE)) * 5 * MINUTE;
    const add = (name: string, start: number, course: Course) => {
      const session: Session = {
        id: `${store.storeId}-${name}`,
        store,
        course,
        teacher: pick(TEACHERS, 0),
        roomName: '天鹅教室',
        start,
        end: start + course.durationMinutes * MINUTE,
        capacity: course.defaultCapacity,
        others: 5,
        waiting: 0,
        canceled: false,
      };
      this.sessions.push(session);
      return session;
    };
    // Filtered before add() puts its two sessions in, and still in order of time because plan()
    // runs day by day.
    const open = this.sessions.filter(
      one => one.store === store && !one.canceled && one.others < one.capacity,
    );
    const later = open.filter(one => one.start > now + 3 * DAY);
    const past = open.filter(one => one.end < now - DAY);
    const full = this.sessions.find(
      one => one.store === store && one.start > now + 2 * DAY && one.waiting > 1,
    );
    const book = (session: Session | undefined, state: number, more: Partial<Booking> = {}) => {
      if (!session) return;
      const booking = {
        id: this.id(),
        session,
        memberId: member.id,
        state,
        bookedAt: now - 20 * DAY,
        ...more,
      };
      this.taken.push(booking);
    };
    book(add('soon', at(15), pick(COURSES, 1)), BOOKING.booked);
    book(add('today', at(180), pick(COURSES, 2)), BOOKING.booked);
    book(later[0], BOOKING.booked);
    const proposedStart = (later[4]?.start ?? 0) + DAY;
    book(later[4], BOOKING.booked, {
      reschedule: { id: 'r1', state: RESCHEDULE.pending, proposedStart, deadline: now + DAY },
    });
    book(full, BOOKING.waitlisted);
    const { attended, noShow, canceled } = BOOKING;
    const ends = [attended, attended, noShow, canceled, attended];
    // The latest 24 past classes run through the five endings in turn. They are stored as already
    // settled, so settle() charges nothing for them.
    for (const [i, session] of past.slice(-24).entries()) book(session, pick(ends, i));
  }

  get bookings(): Booking[] {
    this.settle();
    return this.taken;
  }

  /** After a class its hours are used, by who came and by who did not; who still waited for a place goes free. */
  settle() {
    for (const booking of this.taken) {
      const { state, session, memberId } = booking;
      // A booking is charged once because its new state is outside OPEN and fails this test on the
      // next pass.
      if (!OPEN.includes(state) || session.end > nowMs()) continue;
      // Checked-in bookings have no entry in AFTER_CLASS and become attended.
      booking.state = AFTER_CLASS[state] ?? BOOKING.attended;
      const member = this.studio.members.find(one => one.id === memberId);
      // Waiting members, canceled classes and members who are gone cost nothing, though the state
      // has moved on.
      if (state === BOOKING.waitlisted || session.canceled || !member) continue;
      this.studio
        .use(classHours)
        .charge(member, session.course.defaultHourCost, `上课扣减：${session.course.title}`, session.end);
    }
  }

  /** Hours held by bookings that are not settled yet. */
  held = (member: Member) =>
    this.bookings
      .filter(one => one.memberId === member.id && SEATED.includes(one.state))
      .reduce((sum, one) => sum + one.session.course.defaultHourCost, 0);

  balance(member: Member) {
    return this.studio.use(classHours).left(member) - this.held(member);
  }

  seats(session: Session) {
    const own = this.bookings.filter(one => one.session === session);
    return {
      booked:
        session.others +
        own.filter(one => [...SEATED, BOOKING.attended, BOOKING.noShow].includes(one.state)).length,
      waiting: session.waiting + own.filter(one => one.state === BOOKING.waitlisted).length,
    };
  }

  find(id: unknown): Session {
    const session = this.sessions.find(one => one.id === String(id));
    if (!session) throw new Refusal(404, '课节不存在');
    return session;
  }

  /**
   * Somebody else's booking is refused just like one that doesn't exist. An id that is no number
   * becomes NaN and matches nothing.
   */
  own(member: Member, id: unknown): Booking {
    const booking = this.bookings.find(one => one.id === Number(id) && one.memberId === member.id);
    if (!booking) throw new Refusal(404, '预约不存在');
    return booking;
  }

  /** What it costs now to cancel a booking in that state. */
  terms(session: Session, state = BOOKING.booked) {
    // For a class at 18:00 the deadline is 12:00, and canceling at 12:00 sharp is still free.
    // After it, only a booked seat costs hours; a waiting place doesn't.
    const deadline = session.start - FREE_CANCEL_MINUTES * MINUTE;
    const deducts = state === BOOKING.booked && nowMs() > deadline;
    return {
      freeCancelBeforeMinutes: FREE_CANCEL_MINUTES,
      freeCancelDeadline: new Date(deadline).toISOString(),
      willDeductOnCancel: deducts,
      cancelHourCost: deducts ? session.course.defaultHourCost : 0,
    };
  }

  teacherOf(member: Member): Teacher | undefined {
    if (member.id === SAMPLE_ACADEMY_TEACHER.id) return TEACHERS[100];
    return member.id === SAMPLE_TEACHER.id ? TEACHERS[0] : undefined;
  }

  /**
   * Goes by position in STORES: the first teacher gets the first two, anybody else those from the
   * fourth on, so reordering that list changes the answer.
   */
  storesOf = (teacher: Teacher) => (teacher === TEACHERS[0] ? STORES.slice(0, 2) : STORES.slice(3));

  teachersAt = (store: Store) => TEACHERS.slice(0, store.teachers);

  /** Runs a write once for each idempotency key. */
  once(call: Call, write: (member: Member) => object) {
    const member = call.member();
    const key = `${member.id}:${text(call.data.idempotencyKey)}`;
    if (!text(call.data.idempotencyKey)) throw new Refusal(400, '缺少幂等键');
    // The answer is kept only after write() returns, so a write that throws can be tried again
    // under the same key.
    if (!this.answered.has(key)) this.answered.set(key, write(member));
    return this.answered.get(key);
  }
}

export const timetable = (studio: Studio) => new Timetable(studio);
