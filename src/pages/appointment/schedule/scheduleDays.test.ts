import { emptyDayTitle, shiftDate, stripDates, weekDates } from './scheduleDays';

const today = '2026-03-06';

test.each([
  ['2026-03-06', '2026-03-06', 0],
  ['2026-03-16', '2026-03-06', 10],
  ['2026-03-17', '2026-03-15', 2],
  ['2026-03-03', '2026-03-03', 0],
])('the strip for %s begins on %s', (selected, first, position) => {
  const dates = stripDates(selected, today);
  expect([dates[0], dates.indexOf(selected), dates.length]).toEqual([first, position, 14]);
});

test('a week runs from Monday to Sunday', () => {
  const dates = weekDates('2026-03-01');
  expect([dates[0], dates[6]]).toEqual(['2026-02-23', '2026-03-01']);
  expect(shiftDate('2026-03-01', -1, 'week')).toBe('2026-02-22');
});

test('a day without classes is named', () => {
  const titles = ['2026-03-06', '2026-03-07', '2026-03-04'].map(date => emptyDayTitle(date, today, 'zh-CN'));
  expect(titles).toEqual(['今日暂无可约课程', '明日暂无可约课程', '03月04日暂无可约课程']);
  expect(emptyDayTitle('2026-03-07', today, 'en-US')).toBe('No classes available tomorrow');
});
