/*
 * Pins which packages add to the bookable hours and where the 30-day expiry window ends.
 */
import { availableHours, expiringPackages } from './classHours';

test('hours that can be booked with, and packages about to expire', () => {
  const packages = [
    { state: 1, availableHours: 3.5 },
    { state: 1, remainingHours: 2 },
    { state: 1, usageMode: 2, availableHours: 9 },
    { state: 4, availableHours: 5 },
  ];
  // 3.5 + 2: usageMode 2 is filtered out and state 4 counts as 0.
  expect(availableHours(packages)).toBe(5.5);
  const now = Date.parse('2026-03-01T00:00:00Z');
  const expireAt = ['2026-03-31T00:00:00Z', '2026-03-31T00:00:01Z', '2026-02-28T00:00:00Z', undefined];
  // Exactly 30 days still counts; a missing date gives NaN, which fails both comparisons.
  expect(expireAt.map(at => expiringPackages([{ expireAt: at }], now))).toEqual([1, 0, 0, 0]);
});
