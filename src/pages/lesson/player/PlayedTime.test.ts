/*
 * Feeds the counter a series of positions with jumps both ways.
 */
import { PlayedTime } from './PlayedTime';

// 1.6 + 0.8 + 0.5 make 2.9: 2 are taken, 0.9 stays, and 0.9 more gives 1.8, so 1.
test('only what plays counts: no jump, and no second twice', () => {
  const played = new PlayedTime();
  for (const time of [0, 0.8, 1.6, 60, 60.8, 5, 5.5]) played.at(time);
  expect(played.place).toBe(5.5);
  expect(played.take()).toBe(2);
  for (const time of [6, 6.4]) played.at(time);
  expect(played.take()).toBe(1);
  expect(played.take()).toBe(0);
});
