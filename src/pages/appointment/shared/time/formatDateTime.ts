/*
 * Writes the clock fields of an RFC 3339 text into a pattern, without converting between zones;
 * for en-US a listed Chinese pattern is swapped for its English form first.
 */
import { getCurrentLocale } from '@/i18n/locale';
import { twoDigits } from '@/utils/twoDigits';
import { parseRFC3339 } from './time';

const ENGLISH_PATTERNS: Record<string, string> = {
  MM月DD日: 'MMM D',
  'MM月DD日 HH:mm': 'MMM D HH:mm',
  YYYY年MM月: 'MMM YYYY',
  YYYY年MM月DD日: 'MMM D, YYYY',
  'YYYY年MM月DD日 HH:mm': 'MMM D, YYYY HH:mm',
};
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The clock time that the text itself tells, at its own offset; "-" for none. */
export function formatDateTime(time?: string | null, pattern = 'MM月DD日 HH:mm'): string {
  let at: Date;
  try {
    // `wall` holds the clock fields as if they were UTC, so only the UTC getters below give them
    // back.
    at = new Date(parseRFC3339(time).wall);
  } catch {
    return '-';
  }
  const parts: Record<string, string> = {
    YYYY: String(at.getUTCFullYear()).padStart(4, '0'),
    MMM: MONTHS[at.getUTCMonth()] ?? '',
    MM: twoDigits(at.getUTCMonth() + 1),
    DD: twoDigits(at.getUTCDate()),
    D: String(at.getUTCDate()),
    HH: twoDigits(at.getUTCHours()),
    mm: twoDigits(at.getUTCMinutes()),
  };
  const wanted = (getCurrentLocale() === 'en-US' && ENGLISH_PATTERNS[pattern]) || pattern;
  // Longer tokens stand first, or MMM would be read as MM and a stray M.
  return wanted.replace(/YYYY|MMM|MM|DD|D|HH|mm/g, token => parts[token] ?? token);
}
