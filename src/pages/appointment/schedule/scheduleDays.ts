import type { Locale } from '@/i18n/locale';
import type { AppointmentSession } from '../shared/api/records';
import { type AvailabilityFilter, localDayLabel } from '../shared/rules/scheduleRules';
import { formatDateTime } from '../shared/time/formatDateTime';
import { addDays, weekStart } from '../shared/time/time';
import type { DayOf, SessionStats } from './scheduleLists';

const STRIP_DAYS = 14;
/** A selected day further ahead than this no longer fits into a strip that begins today. */
const REACH_FROM_TODAY = 10;

const daysFrom = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) => addDays(first, index));

/** The days on offer around the selected one, which is always among them. */
export function stripDates(selected: string, today: string): string[] {
  if (selected < today) return daysFrom(selected, STRIP_DAYS);
  return daysFrom(selected > addDays(today, REACH_FROM_TODAY) ? addDays(selected, -2) : today, STRIP_DAYS);
}

export const weekDates = (selected: string): string[] => daysFrom(weekStart(selected), 7);

/** "03/07" for "2026-03-07". */
export const monthDay = (date: string): string => date.slice(5).replace('-', '/');

export interface Day {
  date: string;
  /** What members call it. */
  label: string;
}

export const namedDays = (dates: string[], today: string): Day[] =>
  dates.map(date => ({ date, label: localDayLabel(date, today) }));

export interface WeekDay extends Day {
  /** The store's today. */
  active: boolean;
  list: AppointmentSession[];
  /** Nothing where the day was not read. */
  stats?: SessionStats;
}

export const weekScheduleDays = (
  dates: string[],
  today: string,
  sessionsOf: DayOf,
  availability: AvailabilityFilter,
): WeekDay[] =>
  namedDays(dates, today).map(day => {
    const { [availability]: list, stats } = sessionsOf(day.date);
    return { ...day, active: day.date === today, list, stats };
  });

/** Nothing where a day is missing. */
export function sumStats(days: WeekDay[]): SessionStats | undefined {
  const all = days.flatMap(({ stats }) => stats ?? []);
  if (all.length < days.length) return undefined;
  return {
    totalCount: all.reduce((sum, { totalCount }) => sum + totalCount, 0),
    bookableCount: all.reduce((sum, { bookableCount }) => sum + bookableCount, 0),
  };
}

export const scheduleStatsText = (stats?: SessionStats): string =>
  stats ? `可约 ${stats.bookableCount}/${stats.totalCount} 节` : '–';

export function emptyDayTitle(date: string, today: string, locale: Locale): string {
  if (!date || !today) return '';
  const isToday = date === today;
  const isTomorrow = date === addDays(today, 1);
  const named = formatDateTime(`${date}T00:00:00Z`, 'MM月DD日');
  if (locale === 'en-US') {
    return `No classes available ${isToday ? 'today' : isTomorrow ? 'tomorrow' : `on ${named}`}`;
  }
  return `${isToday ? '今日' : isTomorrow ? '明日' : named}暂无可约课程`;
}

/** Moves a date by whole days or weeks. */
export const shiftDate = (date: string, amount: number, unit: 'day' | 'week'): string =>
  date && addDays(date, unit === 'week' ? amount * 7 : amount);
