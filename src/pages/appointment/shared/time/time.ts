/*
 * Converts between instants, written as RFC 3339 text, and the clock times and days of a store's
 * zone. A wall-clock time is held as milliseconds read as if they were UTC, so adding a zone's
 * offset to an epoch gives one. Texts come in through `parseRFC3339` or `resolveLocal`, which
 * refuse bad input with a `TimeContractError` naming the field, and the ranges of days and leaves
 * rest on the latter. `appointmentDisplayInstant` turns these errors into an empty text instead.
 * Callers pass in the current time.
 */
import { twoDigits } from '@/utils/twoDigits';
import { lookupZone, type Zone } from './zones';

const MESSAGES = {
  TIME_FORMAT_INVALID: '时间必须使用有效的 RFC3339 格式',
  LOCAL_TIME_INVALID_OR_AMBIGUOUS: '指定时区中不存在该当地时间或该时间存在歧义',
  BUSINESS_TIMEZONE_UNAVAILABLE: '时区无效或尚未加载',
};

type TimeContractReason = keyof typeof MESSAGES;

export class TimeContractError extends Error {
  override name = 'TimeContractError';
  constructor(
    readonly reason: TimeContractReason,
    readonly field = 'time',
  ) {
    super(MESSAGES[reason]);
  }
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const DAY = 24 * 60 * MINUTE;

/**
 * Stricter than `Date.parse`: capital T and Z, seconds required, at most six fraction digits, and
 * a colon in the offset. Hours and minutes of the offset are checked for range later.
 */
const INSTANT = /^(\d{4}-\d{2}-\d{2})T(\d{2}:\d{2}:\d{2})(?:\.(\d{1,6}))?(?:Z|([+-])(\d{2}):(\d{2}))$/;

/** The wall-clock fields read as if they were UTC; nothing when they name no real moment. */
function wallClock(date: string, time: string): number | undefined {
  const text = `${date}T${time}`;
  const at = /^(?!0000)\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}$/.test(text) ? Date.parse(`${text}Z`) : Number.NaN;
  // Writing the moment back catches fields that were rolled over: 24:00:00 parses as midnight of
  // the next day, so the text differs and is refused.
  return !Number.isNaN(at) && writeWallClock(at) === text ? at : undefined;
}

const writeWallClock = (at: number) => new Date(at).toISOString().slice(0, 19);

/**
 * Rounds down on the absolute value, so -12600 gives -03:30 and not -04:30. Seconds of an offset
 * are dropped.
 */
function writeOffset(seconds: number): string {
  const minutes = Math.floor(Math.abs(seconds) / 60);
  return `${seconds < 0 ? '-' : '+'}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
}

interface ParsedInstant {
  /** The wall-clock fields at the text's own offset, read as if they were UTC. */
  wall: number;
  epochMs: number;
  fraction: string;
  offsetSeconds: number;
  raw: string;
}

export function parseRFC3339(text: unknown, field?: string): ParsedInstant {
  const match = typeof text === 'string' ? INSTANT.exec(text) : null;
  // Without a match the fields are empty, `wallClock` finds no moment, and the single throw below
  // covers that case too.
  const [raw = '', date = '', time = '', fraction = '', sign, hours = '00', minutes = '00'] = match ?? [];
  const wall = wallClock(date, time);
  const offsetSeconds = (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes)) * 60 || 0;
  // -00:00 is refused, while +00:00 and Z are both accepted as zero.
  const badOffset = Number(hours) > 23 || Number(minutes) > 59 || (sign === '-' && offsetSeconds === 0);
  if (wall === undefined || badOffset) throw new TimeContractError('TIME_FORMAT_INVALID', field);
  // Digits below a millisecond are cut off here, .1239 counting as 123 ms; `fraction` still has
  // them all.
  const epochMs = wall + Math.floor(Number(`0.${fraction || 0}`) * SECOND) - offsetSeconds * SECOND;
  return { wall, epochMs, fraction, offsetSeconds, raw };
}

export const validateRFC3339Instant = (text: string, field?: string): string => parseRFC3339(text, field).raw;

function resolveZone(name: unknown, field?: string): Zone {
  const plain =
    typeof name === 'string' && name !== '' && name.trim() === name && !/^(Local$|[+-])/.test(name);
  const zone = plain ? lookupZone(name) : undefined;
  if (!zone) throw new TimeContractError('BUSINESS_TIMEZONE_UNAVAILABLE', field);
  return zone;
}

export function validateBusinessTimeZone(name: string, field = 'timeZone'): string {
  resolveZone(name, field);
  return name;
}

/**
 * The result is a wall-clock number, not an instant; it is only good for writing out or comparing
 * with another wall clock.
 */
const inZone = (epochMs: number, zone: Zone) => epochMs + zone.offsetAt(epochMs) * SECOND;

/** The store's wall-clock time of an instant, as YYYY-MM-DDTHH:mm:ss. */
export function instantToCalendarDateTime(instant: string, timeZone: string, field?: string): string {
  const { epochMs } = parseRFC3339(instant, field);
  return writeWallClock(inZone(epochMs, resolveZone(timeZone, field)));
}

/** The one instant at which the store's clocks show this time; a skipped or repeated time is refused. */
function resolveLocal(date: string, time: string, timeZone: string, field?: string) {
  const wall = wallClock(date, /^\d{2}:\d{2}$/.test(time) ? `${time}:00` : time);
  if (wall === undefined) throw new TimeContractError('TIME_FORMAT_INVALID', field);
  const zone = resolveZone(timeZone, field);
  // Tries each offset the zone has had and keeps those in force at the instant they lead to. For a
  // skipped 02:30 in New York, -05:00 leads to 03:30 and -04:00 to 01:30, so none fits; a repeated
  // 01:30 fits both. The offsets hold no duplicates, so two matches are two different instants.
  const found = zone.offsets.filter(offset => inZone(wall - offset * SECOND, zone) === wall);
  const [offset] = found;
  if (offset === undefined || found.length > 1) {
    throw new TimeContractError('LOCAL_TIME_INVALID_OR_AMBIGUOUS', field);
  }
  return { epochMs: wall - offset * SECOND, offset };
}

export const calendarDateTimeToRFC3339 = (
  date: string,
  time: string,
  timeZone: string,
  field?: string,
): string => new Date(resolveLocal(date, time, timeZone, field).epochMs).toISOString();

/** The moment at which a store day begins, at the store's own offset. */
export function businessDateToRFC3339(date: string, timeZone: string, field = 'date'): string {
  const { offset } = resolveLocal(date, '00:00:00', timeZone, field);
  // An offset with odd seconds can't be written as hours and minutes, so it is refused rather than
  // rounded.
  if (offset % 60 !== 0) throw new TimeContractError('LOCAL_TIME_INVALID_OR_AMBIGUOUS', field);
  return `${date}T00:00:00${offset === 0 ? 'Z' : writeOffset(offset)}`;
}

export const appointmentToday = (timeZone: string, now: number): string =>
  writeWallClock(inZone(now, resolveZone(timeZone, 'time'))).slice(0, 10);

/**
 * Counts on UTC midnights, where a day has 24 hours, so the store's clock changes can't shift the
 * date.
 */
export const addDays = (date: string, days: number): string =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10);

/** The Monday of the date's week. */
export const weekStart = (date: string): string => addDays(date, -((new Date(date).getUTCDay() + 6) % 7));

/**
 * `from` belongs to the range and `to` does not: it is the start of the day after the last one.
 */
export interface InstantRange {
  from: string;
  to: string;
}

const range = (first: string, end: string, timeZone: string): InstantRange => ({
  from: businessDateToRFC3339(first, timeZone),
  to: businessDateToRFC3339(end, timeZone),
});

/** Today and the next 30 days, widened to the whole week of the selected date. */
export function appointmentScheduleRange(
  selected: string | undefined,
  timeZone: string,
  now: number,
): InstantRange {
  const today = appointmentToday(timeZone, now);
  const date = selected || today;
  // Called only for its check: a malformed date is refused here with a `TimeContractError`, before
  // the date arithmetic would throw a plain RangeError.
  businessDateToRFC3339(date, timeZone);
  const monday = weekStart(date);
  // Dates as YYYY-MM-DD sort as text in calendar order: this takes the earlier of the two starts,
  // the next line the later of the two ends.
  const [first = today] = [today, monday].sort();
  const [, end = today] = [addDays(today, 31), addDays(monday, 7)].sort();
  return range(first, end, timeZone);
}

/** So many whole store days from `first` on. */
export const appointmentDaysRange = (first: string, days: number, timeZone: string): InstantRange =>
  range(first, addDays(first, days), timeZone);

/** Whether a range of whole store days holds this one. */
export const holdsDay = ({ from, to }: InstantRange, date: string): boolean =>
  from.slice(0, 10) <= date && date < to.slice(0, 10);

/** Whole store days, today included. */
export function appointmentUpcomingRange(timeZone: string, days: number, now: number): InstantRange {
  if (!Number.isInteger(days) || days < 1 || days > 31)
    throw new TimeContractError('TIME_FORMAT_INVALID', 'days');
  return appointmentDaysRange(appointmentToday(timeZone, now), days, timeZone);
}

export function appointmentLeaveRange(start: string, end: string, timeZone: string) {
  const resolve = (text: string, field: string) => {
    // A text of another shape leaves both parts empty, which is then refused under the name of its
    // own field.
    const [, date = '', time = ''] = /^(\S{10}) (\d{2}:\d{2})$/.exec(text) ?? [];
    return calendarDateTimeToRFC3339(date, time, timeZone, field);
  };
  const startAt = resolve(start, 'startAt');
  const endAt = resolve(end, 'endAt');
  // Both are UTC texts of the same form, so comparing them as text compares the moments; a leave
  // of no length is refused.
  if (endAt <= startAt) throw new TimeContractError('TIME_FORMAT_INVALID', 'endAt');
  return { startAt, endAt };
}

/** A time as the store's clocks show it, at the store's offset; empty when it can't be told. Never throws. */
export function appointmentDisplayInstant(time?: string | null, timeZone?: string | null): string {
  if (!time || !timeZone) return '';
  try {
    const zone = resolveZone(timeZone);
    // A time with a space and no offset is taken as the store's own clock time; anything else must
    // be RFC 3339. A skipped or repeated clock time therefore ends up empty.
    const [, date, clock] = /^(\S{10}) (\d{2}:\d{2}:\d{2})$/.exec(time) ?? [];
    const epochMs = date && clock ? resolveLocal(date, clock, timeZone).epochMs : parseRFC3339(time).epochMs;
    return writeWallClock(inZone(epochMs, zone)) + writeOffset(zone.offsetAt(epochMs));
  } catch {
    return '';
  }
}
