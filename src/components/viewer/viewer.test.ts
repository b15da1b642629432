/*
 * Checks the page and zoom arithmetic with plain numbers, without drawing or gestures.
 */
import { followingPage, isNear } from './carousel';
import { fitInto, keepInView, offsetAfterZoom, pageAfterSwipe } from './zoom';

test.each([
  [3, true, false, 4],
  [4, true, false, 4],
  [4, true, true, 0],
  [0, false, true, 4],
  [0, false, false, 0],
])('after page %s, forward %s, loop %s: page %s', (current, forward, loop, expected) => {
  expect(followingPage({ current, count: 5, forward, loop })).toBe(expected);
});

test('the neighbours of the first page, also across the ends of a loop', () => {
  // With five pages and a reach of 1, page 4 is next to page 0 only when the ends are joined.
  const near = (loop: boolean) =>
    [0, 1, 2, 3, 4].filter(page => isNear({ page, current: 0, count: 5, reach: 1, loop }));
  expect([near(false), near(true)]).toEqual([
    [0, 1],
    [0, 1, 4],
  ]);
});

// Columns: start page, pages moved, pages a second, result, of three pages. A fast flick outranks
// the distance, but one against the pull gives step 0, so 0.5 with -3 stays on 1.
test.each([
  ['a short pull stays', 1, 0.3, 0, 1],
  ['a long one turns', 1, 0.5, 0, 2],
  ['a flick turns', 1, 0.1, 3, 2],
  ['a flick back undoes a pull', 1, 0.5, -3, 1],
  ['there is nothing before the first', 0, -0.6, -4, 0],
  ['nor after the last', 2, 0.6, 4, 2],
])('%s', (_, from, moved, velocity, expected) => {
  expect(pageAfterSwipe(from, moved, velocity, 3)).toBe(expected);
});

test('a zoomed picture keeps the point under the fingers and covers the view', () => {
  const fitted = fitInto({ width: 400, height: 800 }, { width: 1200, height: 600 });
  expect(fitted).toEqual({ width: 400, height: 200 });
  const offset = offsetAfterZoom(0, 100, 2);
  expect(offset + 2 * 100).toBe(100);
  // 800 in a room of 400 may move 200 either way; below, 400 in 800 may not move.
  expect(keepInView(-500, fitted.width * 2, 400)).toBe(-200);
  expect(keepInView(50, fitted.height * 2, 800)).toBe(0);
});
