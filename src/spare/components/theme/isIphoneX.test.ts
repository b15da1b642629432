/*
 * Checks the ratio in both orientations: 896 by 414 gives 2.16, while 375 by 667 gives 1.78.
 */
import { isLongScreen } from './isIphoneX';

test.each([
  [375, 812, true],
  [896, 414, true],
  [393, 852, true],
  [375, 667, false],
])('a screen of %d by %d is long: %s', (width, height, long) => {
  expect(isLongScreen(width, height)).toBe(long);
});
