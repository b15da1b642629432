/*
 * Checks with tables which texts count as an installed build number and how long a postponed
 * update stays hidden.
 */
import { parseInstalledBuildNumber, shouldSuppressOptionalUpdate } from './decision';

test.each([
  ['12', 12],
  ['', null],
  ['0', null],
  ['12.5', null],
  ['-3', null],
  ['1.0.0', null],
  [undefined, null],
])('installed build %j', (value, build) => expect(parseInstalledBuildNumber(value)).toBe(build));

const DAY = 86_400_000;

// The limit itself is outside: with exactly 86,400,000 ms gone by, the difference is no longer
// below DAY and the update shows again.
test.each([
  ['an hour ago', 7, DAY, DAY + 3_600_000, true],
  ['just a day ago', 7, 0, DAY, false],
  ['in the future, as the clock was set back', 7, 10, 0, false],
  ['for an older build', 6, 0, 1, false],
])('postponed %s', (_, dismissedBuildNumber, dismissedAt, now, suppressed) => {
  const latestBuildNumber = 7;
  expect(shouldSuppressOptionalUpdate({ dismissedBuildNumber, dismissedAt, latestBuildNumber, now })).toBe(
    suppressed,
  );
});
