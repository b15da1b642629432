/*
 * Adds up column widths rounded to 32 bits, as phones do: they must fit the window.
 */
import { columnWidth } from './useColumnWidth';

test.each([
  [1080, 2.75, 5],
  [1220, 3, 3],
  [1284, 3, 6],
])('on a phone of %i dots at %d a point, %i columns find room in one row', (dots, scale, columns) => {
  const window = Math.fround(dots / scale);
  let taken = 0;
  for (let column = 0; column < columns; column++) {
    taken = Math.fround(taken + Math.fround(columnWidth(dots / scale, columns)));
  }
  expect(taken).toBeLessThanOrEqual(window);
  // Less than one dot stays free: three columns of 135.546875 on 1220 dots at 3 leave about 0.026
  // of a point.
  expect(window - taken).toBeLessThan(1 / scale);
});
