export const now = () => Math.floor(Date.now() / 1000);

export const HOUR = 3600;
export const DAY = 86400;

/** The calendar day of a moment as "YYYY-MM-DD", in the time zone that the request names. */
export function dayOf(seconds: number, timeZone: unknown): string {
  const zone = typeof timeZone === 'string' && timeZone ? timeZone : 'Asia/Shanghai';
  return new Date(seconds * 1000).toLocaleDateString('sv-SE', { timeZone: zone });
}
