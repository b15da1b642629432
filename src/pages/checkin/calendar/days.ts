import dayjs from 'dayjs';
import type { CheckinGroup, SignedDay } from '@/services/checkin';
import { listOf } from '@/utils/listOf';
import { Time } from '@/utils/time';

/** The weeks of a month from Sunday on, with nothing in the places of other months' days. */
export function weeksOf(month: string, days: SignedDay[] | undefined) {
  const signed = new Set(listOf(days).flatMap(({ day, state }) => (state === 1 ? [day] : [])));
  const first = dayjs(`${month}-01`);
  const places = Math.ceil((first.day() + first.daysInMonth()) / 7) * 7;
  const all = Array.from({ length: places }, (_, place) => {
    const day = first.add(place - first.day(), 'day');
    const date = day.format('YYYY-MM-DD');
    return day.isSame(first, 'month') ? { date, signed: signed.has(date) } : undefined;
  });
  return Array.from({ length: places / 7 }, (_, week) => all.slice(week * 7, week * 7 + 7));
}

/** Whether members can sign in to the group at all. One that has yet to begin says so itself. */
export const takesSignIns = ({ is_show, start_time, end_time }: CheckinGroup, now: number): boolean =>
  is_show !== 0 && Time.status(start_time, end_time, now) !== 2;
