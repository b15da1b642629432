/*
 * Checks `clockText` for NaN, fractions rounded down and minutes beyond the hour.
 */
import { clockText } from './clock';

test.each([
  [Number.NaN, '00:00:00'],
  [59.9, '00:00:59'],
  [60, '00:01:00'],
  [125.7, '00:02:05'],
  [3725, '00:62:05'],
])('%d seconds read %s', (seconds, text) => {
  expect(clockText(seconds)).toBe(text);
});
