/*
 * Turns sessions and stores into plain records for the app, and reads the store, page and time
 * range that a call asks for. A session's state is not stored but worked out from its cancel flag
 * and the clock, and the text that says why it is closed follows from that same state.
 */
import moment from 'moment-timezone';
import { type Call, Refusal, type Studio, text } from '../studio.ts';
import { nowMs } from './clock.ts';
import { type Session, STORES, type Store, timetable } from './timetable.ts';

const SESSION = { open: 200, underWay: 300, canceled: 400, ended: 500 };
/** Why a session can't be booked any more. */
const CLOSED: Record<number, string> = {
  [SESSION.underWay]: '课程进行中',
  [SESSION.canceled]: '课程已取消',
  [SESSION.ended]: '课程已结束',
};

export const instant = (at: number) => new Date(at).toISOString();
/**
 * Names the same moment as `instant`, but with the store's offset: 02:00Z reads 10:00+08:00 in
 * Shanghai.
 */
const local = (at: number, store: Store) => moment.tz(at, store.timeZone).format();
export const times = ({ start, end, store }: Session) => ({
  startAt: instant(start),
  endAt: instant(end),
  startAtLocal: local(start, store),
  endAtLocal: local(end, store),
  timeZone: store.timeZone,
});

export const storeRecord = ({ storeId, name, address, timeZone }: Store) => ({
  storeKey: storeId,
  storeId,
  name,
  address,
  timeZone,
});

export function storeOf(call: Call): Store {
  const key = text(call.data.storeKey);
  // Without a key the first store is used; an unknown key is refused and does not fall back to it.
  const store = key ? STORES.find(one => one.storeId === key) : STORES[0];
  if (!store) throw new Refusal(403, '无权访问该门店');
  return store;
}

export function page<Item>(items: Item[], data: Record<string, unknown>) {
  const size = Math.min(Number(data._limit ?? 20), 100);
  // Pages count from 1, so page 3 of size 20 starts at index 40.
  const start = (Number(data._page ?? 1) - 1) * size;
  return { list: items.slice(start, start + size), total: items.length };
}

export const byStart = (a: Session, b: Session) => a.start - b.start;

export const withinRange = (call: Call) => {
  const from = Date.parse(text(call.data.from));
  const to = Date.parse(text(call.data.to));
  // A bound that can't be parsed is NaN, and comparing with NaN gives false, so the negated tests
  // leave that side open. `from` is included, `to` is not.
  return ({ start }: Session) => !(start < from) && !(start >= to);
};

export const picture = (call: Call, kind: string, id: string, size = '600x400') =>
  `${call.origin}/media/picture/${kind}-${id}-${size}.png`;

function stateOf({ canceled, start, end }: Session) {
  // Canceled wins over the clock, even after the session's end.
  if (canceled) return SESSION.canceled;
  // A session from 10:00 to 11:00 is under way at exactly 10:00 and ended at exactly 11:00.
  if (end <= nowMs()) return SESSION.ended;
  return start <= nowMs() ? SESSION.underWay : SESSION.open;
}

export const closedReason = (session: Session): string | undefined => CLOSED[stateOf(session)];

/** Tells the app of a class. */
export const sessionRecords = (studio: Studio) => {
  const table = studio.use(timetable);

  return (call: Call, session: Session) => {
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
      unavailableReason: closedReason(session) ?? '',
      capacity: session.capacity,
      bookedCount: booked,
      waitlistCount: waiting,
      hourCost: session.course.defaultHourCost,
    };
  };
};
