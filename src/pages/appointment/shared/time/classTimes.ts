import { device } from '@/platform/device';
import type { ClassTime } from '../api/records';
import { formatDateTime } from './formatDateTime';
import { appointmentDisplayInstant } from './time';

/** The times of a class as the store's clocks show them; "-" for one that can't be told. */
export function classTimes({ startAt, startAtLocal, endAt, endAtLocal, timeZone }: ClassTime) {
  const start = appointmentDisplayInstant(startAt || startAtLocal, timeZone);
  const end = appointmentDisplayInstant(endAt || endAtLocal, timeZone);
  const startTime = formatDateTime(start, 'HH:mm');
  return {
    date: formatDateTime(start, 'MM/DD'),
    range: end ? `${startTime} - ${formatDateTime(end, 'HH:mm')}` : startTime,
    start: formatDateTime(start, 'YYYY年MM月DD日 HH:mm'),
    end: formatDateTime(end, 'YYYY年MM月DD日 HH:mm'),
    /** Whole minutes; 0 where they can't be told. */
    minutes: Math.max(0, Math.floor((Date.parse(end) - Date.parse(start)) / 60_000)) || 0,
  };
}

/**
 * A time at the store's offset. Where the store's zone is not known, it is told as it is written, or by the phone's
 * clock if that is in no zone's time.
 */
export function formatStoreTime(time: string | undefined, timeZone: string | undefined, pattern?: string) {
  const zone = timeZone || (time?.endsWith('Z') ? device.timeZone : '');
  return formatDateTime(appointmentDisplayInstant(time, zone) || time, pattern);
}

const starts = new WeakMap<ClassTime, number>();

/** When it begins, for comparing; the end of time where that can't be told. */
export function startMoment(one: ClassTime): number {
  // Sorting asks for each start many times.
  const start =
    starts.get(one) ?? (Date.parse(one.startAtLocal || one.startAt || '') || Number.POSITIVE_INFINITY);
  starts.set(one, start);
  return start;
}

/** The earliest first. */
export const sortByStartAt = (a: ClassTime, b: ClassTime): number => startMoment(a) - startMoment(b) || 0;
