/*
 * Checks the sign-in rule and the month grid against fixed data. Group times are in seconds while
 * takesSignIns is given milliseconds, hence the factor of 1000.
 */
import { takesSignIns, weeksOf } from './days';

const now = 1_800_000_000;
const group = (is_show: number, from: number, to: number) => ({
  id: 1,
  title: '',
  is_show,
  start_time: now + from,
  end_time: now + to,
});

test.each([
  ['running', group(1, -100, 100), true],
  ['closed', group(0, -100, 100), false],
  ['ended', group(1, -100, -50), false],
  ['to come', group(1, 50, 100), true],
])('whether a group that is %s takes sign-ins', (_, given, expected) => {
  expect(takesSignIns(given, now * 1000)).toBe(expected);
});

test('a month from Sunday on, with the days signed in', () => {
  const weeks = weeksOf('2026-08', [
    { day: '2026-08-01', state: 1 },
    { day: '2026-08-02', state: 0 },
  ]);
  expect(weeks.map(week => week.map(day => day && Number(day.date.slice(8)))).slice(0, 2)).toEqual([
    [undefined, undefined, undefined, undefined, undefined, undefined, 1],
    [2, 3, 4, 5, 6, 7, 8],
  ]);
  // 1 August 2026 is a Saturday: 6 empty places and 31 days make 37, rounded up to 42, so six
  // weeks.
  expect(weeks).toHaveLength(6);
  // 2 August is listed too, but with state 0, which doesn't count as signed.
  expect(weeks.flat().filter(day => day?.signed)).toEqual([{ date: '2026-08-01', signed: true }]);
});
