/*
 * Checks the offset arithmetic with a view of 374 points over 896 points of content, which makes
 * 522 the largest offset.
 */
import { clampOffset, columnOffset, hintMask, LEFT_HINT, RIGHT_HINT } from './horizontalOffset';

const WEEK = 7 * 128;
const VIEW = 374;

test('an offset stays within the content', () => {
  const offsets = [-20, 100, 900, Number.NaN].map(offset => clampOffset(offset, WEEK - VIEW));
  expect(offsets).toEqual([0, 100, 522, 0]);
  expect(clampOffset(50, -30)).toBe(0);
});

test('a column comes to the middle, or as near as the content allows', () => {
  // Column 3 starts at 384 and gives up (374 - 118) / 2 = 128, hence 256. Column 6 would come to
  // 640 and is held at 522.
  const offsets = [0, 3, 6].map(index => columnOffset({ index, step: 128, width: 118 }, VIEW, WEEK));
  expect(offsets).toEqual([0, 256, 522]);
});

test.each([
  ['at the start', 4, WEEK, RIGHT_HINT],
  ['in the middle', 5, WEEK, LEFT_HINT + RIGHT_HINT],
  ['at the end', 518, WEEK, LEFT_HINT],
  ['with next to nothing more', 2, VIEW + 4, 0],
])('the edges tell where there is more: %s', (_, offset, content, mask) => {
  expect(hintMask(offset, VIEW, content)).toBe(mask);
});
