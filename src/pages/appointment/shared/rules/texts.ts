/*
 * Turns raw server values into texts for the screen: reasons and states into Chinese source texts
 * that are then translated, minutes into durations and class hours into short decimals. Values may
 * be absent or wrapped in an object, so text is unwrapped before it is matched.
 */
import { getCurrentLocale } from '@/i18n/locale';
import { tx } from '@/i18n/tx';
import type { AppointmentSession } from '../api/records';

/**
 * Also takes an object with String and Valid: { String: 'x', Valid: false } gives the fallback. A
 * plain 0 is a value and becomes '0'.
 */
export function nullableText(value: unknown, fallback = ''): string {
  if (value === null || value === undefined || value === '') return fallback;
  if (typeof value !== 'object') return String(value);
  const { String: text, Valid: valid } = value as { String?: unknown; Valid?: unknown };
  return valid === false || !text ? fallback : String(text);
}

/** Without the blanks between their words. */
const PHRASES: Record<string, string> = {
  booked: '预约成功',
  waitlisted: '候补中',
  checkedin: '已签到',
  attended: '已完成',
  canceled: '已取消',
  cancelled: '已取消',
  latecancel: '逾期取消',
  latecanceled: '逾期取消',
  latecancelled: '逾期取消',
  noshow: '未到课',
  爽约: '未到课',
  pending: '待处理',
  confirmed: '已确认',
  expired: '已失效',
};

/**
 * Applied from top to bottom. Late cancellation must go before plain cancellation, or 'late
 * cancelled' would end as 'late 已取消'.
 */
const REPLACEMENTS: [RegExp, string][] = [
  [/\blate[\s_-]?cancel(?:l?ed)?\b/gi, '逾期取消'],
  [/\bno[\s_-]?show\b/gi, '未到课'],
  [/爽约/g, '未到课'],
  [/\bwaitlisted\b/gi, '候补中'],
  [/\bchecked[\s_-]?in\b/gi, '已签到'],
  [/\battended\b/gi, '已完成'],
  [/\bcancell?ed\b/gi, '已取消'],
  [/\bbooked\b/gi, '预约成功'],
];

/** A text of the server in Chinese, also where it answers in English. */
export function localizeAppointmentText(value: unknown, fallback = ''): string {
  const text = nullableText(value, fallback).trim();
  // Blanks alone get past nullableText and are caught here after the trim.
  if (!text) return fallback && tx(fallback);
  // 'Late_Cancelled' becomes 'latecancelled' and is found as a whole; only other texts are
  // replaced word by word.
  const phrase = PHRASES[text.toLowerCase().replace(/[\s_-]/g, '')];
  if (phrase) return tx(phrase);
  return REPLACEMENTS.reduce((result, [words, chinese]) => result.replace(words, tx(chinese)), text);
}

export const sessionUnavailableText = (session?: Partial<AppointmentSession> | null) =>
  localizeAppointmentText(session?.unavailableReason, '暂不可约');

export function formatDuration(minutes?: number | null): string {
  const total = Number(minutes ?? 0);
  // NaN is falsy too and gets the dash.
  if (!total) return '-';
  const english = getCurrentLocale() === 'en-US';
  if (total < 60) return english ? `${total} min` : `${total}分钟`;
  // 90 gives 1 hour and a rest of 30; at 120 the rest is 0 and is left out.
  const hours = Math.trunc(total / 60);
  const rest = total % 60;
  if (english) return rest ? `${hours}h ${rest}m` : `${hours}h`;
  return rest ? `${hours}小时${rest}分钟` : `${hours}小时`;
}

/** Class hours with at most two decimals. */
export function formatHour(hours?: number | string | null): string {
  const value = Number(hours ?? 0);
  if (Number.isNaN(value)) return '0';
  // Whole numbers skip the cutting of zeros, which would turn '10' into '1'. 2.5 becomes '2.50',
  // then '2.5'.
  return Number.isInteger(value) ? String(value) : value.toFixed(2).replace(/\.?0+$/, '');
}

export const formatHourWithUnit = (hours?: number | string | null) => tx(`${formatHour(hours)} 课时`);
