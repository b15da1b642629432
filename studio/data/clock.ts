import { AsyncLocalStorage } from 'node:async_hooks';

/** How far a studio's clock stands before the machine's, in milliseconds: it can be moved by `control`. */
export interface Clock {
  ahead: number;
}

/** Each studio works by a clock of its own. */
export const clock = new AsyncLocalStorage<Clock>();

export const nowMs = () => Date.now() + (clock.getStore()?.ahead ?? 0);
export const now = () => Math.floor(nowMs() / 1000);

export const HOUR = 3600;
export const DAY = 86400;

/** The calendar day of a moment as "YYYY-MM-DD", in the time zone that the request names. */
export function dayOf(seconds: number, timeZone: unknown): string {
  const zone = typeof timeZone === 'string' && timeZone ? timeZone : 'Asia/Shanghai';
  return new Date(seconds * 1000).toLocaleDateString('sv-SE', { timeZone: zone });
}
