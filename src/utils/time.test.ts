/*
 * Checks the time helpers against a fixed `NOW`, so that no result depends on the day of the run.
 */
import { dateMinute, Time } from './time';

/**
 * Months count from zero, so this is March. The 700 ms show that `overdue` and `nowSeconds` work
 * in whole seconds.
 */
const NOW = new Date(2026, 2, 5, 14, 30, 20, 700).getTime();
const seconds = Math.floor(NOW / 1000);
const [MINUTE, HOUR, DAY] = [60, 3600, 86400];

// Counts are rounded down: 47 hours are one day, 400 days are 13 months of 30 days.
test.each([
  [59, '刚刚', '刚刚'],
  [59 * MINUTE, '59分钟前', '59分钟前'],
  [HOUR, '1小时前', '13:30'],
  [47 * HOUR, '1天前', '26/03/03'],
  [6 * DAY, '6天前', '26/02/27'],
  [13 * DAY, '1周前', '26/02/20'],
  [400 * DAY, '13月前', '25/01/29'],
  [-60, undefined, undefined],
])('%d seconds ago', (ago, age, short) => {
  const time = String(seconds - ago);
  expect([Time.getDateDiff, Time.todaySimplify].map(tell => tell(time, NOW))).toEqual([age, short]);
});

test('a date that is missing leaves its place empty', () => {
  expect([seconds, String(seconds), undefined, null, 0].map(dateMinute)).toEqual([
    '2026-03-05 14:30',
    '2026-03-05 14:30',
    '',
    '',
    '',
  ]);
});

test('states of an offer', () => {
  expect([seconds, seconds - 1, undefined].map(time => Time.overdue(time, NOW))).toEqual([
    false,
    true,
    false,
  ]);
  expect(Time.status(seconds - 5, seconds + 5, NOW)).toBe(1);
  expect(Time.status(seconds - 5, seconds - 1, NOW)).toBe(2);
  // The start is looked at first: while it lies ahead, an end in the past doesn't matter.
  expect(Time.status(seconds + 5, seconds - 1, NOW)).toBe(0);
  expect(Time.status(undefined, seconds, NOW)).toBe(0);
  expect(Time.nowSeconds(`${seconds + 90}`, NOW)).toBe(90);
});

test('an hour of today', () => {
  const [first, last] = Time.getHourTimes(9, NOW);
  expect([new Date(first * 1000).toTimeString().slice(0, 8), last - first]).toEqual(['09:00:00', 3599]);
});
