/*
 * Checks how a later review is titled by the time since the first.
 */
import { laterReviewTitle } from './evaluationView';

const HOUR = 3600;

// 49 hours are a little over 2 days, cut to 2.
test.each([
  [20, '当天追评'],
  [49, '2天后追评'],
])('a review %i hours later is titled %s', (hours, title) =>
  expect(laterReviewTitle({ create_time: 1000, additional_time: 1000 + hours * HOUR })).toBe(title),
);

test.each([undefined, 0])('the time %s is none', additional_time =>
  expect(laterReviewTitle({ create_time: 1_700_000_000, additional_time })).toBe('追评'),
);
