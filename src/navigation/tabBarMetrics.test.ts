/*
 * Checks the tab bar's measures against numbers worked out by hand.
 */
import { highlightLeft, itemWidth, marginBelow } from './tabBarMetrics';

// On iOS 34 - 4 = 30, and 3 - 4 is raised to 0; Android keeps its 24.
test('the bar clears the home gesture', () => {
  const margins = [marginBelow('ios', 34), marginBelow('ios', 3), marginBelow('android', 24)];
  expect(margins).toEqual([30, 0, 24]);
});

// (390 - 2 × 12) / 5 = 73.2, and 12 + 3 × 73.2 = 231.6.
test('the highlight stands behind the focused tab', () => {
  const width = itemWidth(390, 5);
  expect(width).toBeCloseTo(73.2);
  expect(highlightLeft(3, width)).toBeCloseTo(231.6);
});
