import dayjs from 'dayjs';

/** A time of the server: Unix seconds, also as text. */
export type ServerTime = number | string | null | undefined;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A missing time gives NaN, with which every comparison is false. */
export const milliseconds = (time: ServerTime) => Number.parseInt(`${time}000`, 10);

const AGES: [number, (count: number) => string][] = [
  [30 * DAY, count => `${count}月前`],
  [7 * DAY, count => `${count}周前`],
  [DAY, count => `${count}天前`],
  [HOUR, count => `${count}小时前`],
  [MINUTE, count => `${count}分钟前`],
];

/** Each `now` is the device's time in milliseconds. A component has it from `useTime`, and so keeps up with it. */
export const Time = {
  /** How long ago that was; nothing for the future. */
  getDateDiff(time: ServerTime, now: number): string | undefined {
    const passed = now - milliseconds(time);
    if (passed < 0) return undefined;
    const age = AGES.find(([unit]) => passed >= unit);
    return age ? age[1](Math.floor(passed / age[0])) : '刚刚';
  },

  /** The date, within a day the hour, within an hour the minutes ago; nothing for the future. */
  todaySimplify(time: ServerTime, now: number): string | undefined {
    const passed = now - milliseconds(time);
    if (passed >= HOUR) return dayjs(milliseconds(time)).format(passed >= DAY ? 'YY/MM/DD' : 'HH:mm');
    return Time.getDateDiff(time, now);
  },

  overdue: (time: ServerTime, now: number) => Time.timestamp(now) * SECOND > milliseconds(time),

  /** 0 before the start, 1 between, 2 after the end. */
  status(start: ServerTime, end: ServerTime, now: number): 0 | 1 | 2 {
    if (!Time.overdue(start, now)) return 0;
    return Time.overdue(end, now) ? 2 : 1;
  },

  /** The seconds left until then, negative afterwards. */
  nowSeconds: (time: ServerTime, now: number) => milliseconds(time) / SECOND - Time.timestamp(now),

  /** The first and the last second of that hour of today. */
  getHourTimes(hour: number, now: number): [number, number] {
    const first = new Date(now).setHours(hour, 0, 0, 0) / SECOND;
    return [first, first + 3599];
  },

  /** In whole seconds, as the server tells times. */
  timestamp: (now: number) => Math.floor(now / SECOND),
};

/** Nothing for a time that is missing. */
const written = (format: string) => (time: ServerTime) =>
  Number(time) > 0 ? dayjs.unix(Number(time)).format(format) : '';

export const dateTime = written('YYYY-MM-DD HH:mm:ss');
export const dateMinute = written('YYYY-MM-DD HH:mm');
export const dateMinuteInWords = written('YYYY年MM月DD日 HH:mm');
