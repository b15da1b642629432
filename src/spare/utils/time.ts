import dayjs from 'dayjs';
import { milliseconds, type ServerTime, Time } from '@/utils/time';
import { twoDigits } from '@/utils/twoDigits';

const DAY = 86400;

/** How long ago that was, from three days on its date. */
export function timeBefore(time: ServerTime, now: number): string {
  const passed = now - milliseconds(time);
  return passed >= 3000 * DAY
    ? dayjs(milliseconds(time)).format('YYYY-MM-DD')
    : (Time.getDateDiff(time, now) ?? '刚刚');
}

interface Countdown {
  str: string;
  day?: number;
  hour?: number;
  minute?: number;
  second?: number;
}

/** What is left until then, as text and in parts. */
export function downTiming(end: ServerTime, now: number): Countdown {
  const left = Time.nowSeconds(end, now);
  if (!(left > 0)) return { str: '已结束' };
  const [day, hour, minute, second] = [
    Math.floor(left / DAY),
    Math.floor(left / 3600) % 24,
    Math.floor(left / 60) % 60,
    left % 60,
  ];
  const clock = `${twoDigits(hour)}小时${twoDigits(minute)}分${twoDigits(second)}秒`;
  return { str: `${day ? `${twoDigits(day)}天` : ''}${clock}`, day, hour, minute, second };
}
