import { sortByStartAt } from './classTimes';

test('sessions are ordered by moment, not by clock', () => {
  const [first, second] = [{ startAt: '2026-03-07T10:00:00+08:00' }, { startAt: '2026-03-07T03:30:00Z' }];
  expect([second, first].sort(sortByStartAt)).toEqual([first, second]);
});
