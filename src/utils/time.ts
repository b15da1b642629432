import dayjs from 'dayjs';
import { twoDigits } from './twoDigits';

/** A time of the server: Unix seconds, also as text. */
export type ServerTime = number | string | null | undefined;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A missing time gives NaN, with which every comparison is false. */
const milliseconds = (time: ServerTime) => Number.parseInt(`${time}000`, 10);

const AGES: [number, (count: number) => string][] = [
  [30 * DAY, count => `${count}月前`],
  [7 * DAY, count => `${count}周前`],
  [DAY, count => `${count}天前`],
  [HOUR, count => `${count}小时前`],
  [MINUTE, count => `${count}分钟前`],
];

export const Time = {
  /** How long ago that was; nothing for the future. */
  getDateDiff(time: ServerTime): string | undefined {
    const passed = Date.now() - milliseconds(time);
    if (passed < 0) return undefined;
    const age = AGES.find(([unit]) => passed >= unit);
    return age ? age[1](Math.floor(passed / age[0])) : '刚刚';
  },

  /** The date, within a day the hour, within an hour the minutes ago; nothing for the future. */
  todaySimplify(time: ServerTime): string | undefined {
    const passed = Date.now() - milliseconds(time);
    if (passed >= HOUR) return dayjs(milliseconds(time)).format(passed >= DAY ? 'YY/MM/DD' : 'HH:mm');
    return Time.getDateDiff(time);
  },

  overdue: (time: ServerTime) => Time.timestamp() * 1000 > milliseconds(time),

  /** 0 before the start, 1 between, 2 after the end. */
  status(start: ServerTime, end: ServerTime): 0 | 1 | 2 {
    if (!Time.overdue(start)) return 0;
    return Time.overdue(end) ? 2 : 1;
  },

  /** The seconds left until then, negative afterwards. */
  nowSeconds: (time: ServerTime) => milliseconds(time) / 1000 - Time.timestamp(),

  /** The first and the last second of that hour of today. */
  getHourTimes(hour: number): [number, number] {
    const first = new Date().setHours(hour, 0, 0, 0) / 1000;
    return [first, first + 3599];
  },

  timestamp: () => Math.floor(Date.now() / 1000),
};

/** Nothing for a time that is missing. */
const written = (format: string) => (time: ServerTime) =>
  Number(time) > 0 ? dayjs.unix(Number(time)).format(format) : '';

export const dateTime = written('YYYY-MM-DD HH:mm:ss');
export const dateMinute = written('YYYY-MM-DD HH:mm');
export const dateMinuteInWords = written('YYYY年MM月DD日 HH:mm');

/** How long ago that was, from three days on its date. */
export function timeBefore(time: ServerTime): string {
  const passed = Date.now() - milliseconds(time);
  return passed >= 3 * DAY
    ? dayjs(milliseconds(time)).format('YYYY-MM-DD')
    : (Time.getDateDiff(time) ?? '刚刚');
}

interface Countdown {
  str: string;
  day?: number;
  hour?: number;
  minute?: number;
  second?: number;
}

/** What is left until then, as text and in parts. */
export function downTiming(end: ServerTime): Countdown {
  const left = Time.nowSeconds(end);
  if (!(left > 0)) return { str: '已结束' };
  const [day, hour, minute, second] = [
    Math.floor(left / 86400),
    Math.floor(left / 3600) % 24,
    Math.floor(left / 60) % 60,
    left % 60,
  ];
  const clock = `${twoDigits(hour)}小时${twoDigits(minute)}分${twoDigits(second)}秒`;
  return { str: `${day ? `${twoDigits(day)}天` : ''}${clock}`, day, hour, minute, second };
}
