/*
 * Checks both edges of a sale: the very second of `start_time` or `end_time` still belongs to the
 * state before.
 */
import { saleState } from './saleState';

const sale = { start_time: 1000, end_time: 2000, is_show: 1 };

test.each([
  [1000, 1, 'ahead'],
  [1001, 1, 'running'],
  [2000, 1, 'running'],
  [2001, 1, 'ended'],
  [1500, 0, 'ended'],
])('at %i with is_show %i a sale is %s', (seconds, is_show, state) => {
  expect(saleState({ ...sale, is_show }, seconds * 1000)).toBe(state);
});
