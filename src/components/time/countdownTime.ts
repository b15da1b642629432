import { twoDigits } from '@/utils/twoDigits';

interface CountdownItem {
  num: string;
  symbol: string;
}

/**
 * The seconds left in the units of a format such as "dd天hh时mm分ss秒". A unit that the format lacks goes into the
 * next smaller one, so that nothing of the time is lost.
 */
export function countdownItems(secondsLeft: number, format: string): CountdownItem[] {
  const left = Math.max(secondsLeft, 0);
  const days = Math.floor(left / 86400);
  const hours = (Math.floor(left / 3600) % 24) + (format.includes('d') ? 0 : days * 24);
  const minutes = (Math.floor(left / 60) % 60) + (format.includes('h') ? 0 : hours * 60);
  const seconds = (left % 60) + (format.includes('m') ? 0 : minutes * 60);
  const values: Record<string, string> = {
    dd: twoDigits(days),
    hh: twoDigits(hours),
    mm: twoDigits(minutes),
    ss: twoDigits(seconds),
    d: String(days),
    h: String(hours),
    m: String(minutes),
    s: String(seconds),
  };
  const symbols = format.match(/[\u4E00-\u9FA5]+|[^a-z\u4E00-\u9FA5]/gi) ?? [];
  const tokens = format.match(/[a-z]{1,3}/gi) ?? [];
  return tokens.map((token, index) => ({ num: values[token] ?? '', symbol: symbols[index] ?? '' }));
}
