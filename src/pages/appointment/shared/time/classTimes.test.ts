/*
 * Checks that classes sort by their real moment, and which zone decides the clock time that is
 * told.
 */
import { device } from '@/platform/device';
import { formatStoreTime, sortByStartAt } from './classTimes';

test('sessions are ordered by moment, not by clock', () => {
  // 10:00+08:00 is 02:00 UTC, so it comes before 03:30Z although its clock reads later.
  const [first, second] = [{ startAt: '2026-03-07T10:00:00+08:00' }, { startAt: '2026-03-07T03:30:00Z' }];
  expect([second, first].sort(sortByStartAt)).toEqual([first, second]);
});

test.each([
  ['2027-03-09T02:45:00Z', 'America/New_York', '21:45'],
  ['2027-03-09T02:45:00Z', '', '10:45'],
  ['2027-03-09T02:45:00+01:00', '', '02:45'],
])('%s in the zone "%s" is %s on a phone in Shanghai', (time, zone, told) => {
  jest.replaceProperty(device, 'timeZone', 'Asia/Shanghai');
  expect(formatStoreTime(time, zone, 'HH:mm')).toBe(told);
});
