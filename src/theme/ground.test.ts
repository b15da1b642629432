/*
 * Pins which colours count as dark, and that whatever names no visible colour does not.
 */
import { isDarkColor } from './ground';

test.each<[string | undefined, boolean]>([
  ['#0D0A0E', true],
  ['#F8F8F8', false],
  ['rgb(187, 7, 36)', true],
  ['transparent', false],
  ['no colour', false],
  [undefined, false],
])('%s', (color, dark) => {
  expect(isDarkColor(color)).toBe(dark);
});
