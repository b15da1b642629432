import { modeTabs, type ScheduleMode } from '../shared/rules/scheduleRules';

/** The page that a route asks for; the day's where it asks for none that exists. */
export const resolveModeParam = (value: unknown): ScheduleMode =>
  modeTabs.find(({ key }) => key === String(value))?.key ?? 'day';

/** A day of the calendar as "YYYY-MM-DD"; empty for anything else. */
export function resolveDateParam(value: unknown): string {
  const text = String(value ?? '');
  const at = /^\d{4}-\d{2}-\d{2}$/.test(text) ? Date.parse(text) : Number.NaN;
  return !Number.isNaN(at) && new Date(at).toISOString().startsWith(text) ? text : '';
}
