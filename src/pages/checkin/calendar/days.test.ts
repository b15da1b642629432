import { marksOf, takesSignIns } from './days';

const now = Date.now() / 1000;
const group = (is_show: number, from: number, to: number) => ({
  id: 1,
  title: '',
  is_show,
  start_time: Math.floor(now + from),
  end_time: Math.floor(now + to),
});

test.each([
  ['running', group(1, -100, 100), true],
  ['closed', group(0, -100, 100), false],
  ['ended', group(1, -100, -50), false],
  ['to come', group(1, 50, 100), true],
])('whether a group that is %s takes sign-ins', (_, given, expected) => {
  expect(takesSignIns(given)).toBe(expected);
});

test('only signed days are marked', () => {
  const marks = marksOf([
    { day: '2026-08-01', state: 1 },
    { day: '2026-08-02', state: 0 },
  ]);
  expect(Object.keys(marks)).toEqual(['2026-08-01']);
});
