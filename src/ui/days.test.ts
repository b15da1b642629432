/*
 * Checks the way from wheel positions to a day within limits: first a day too many for its month
 * is cut back, then the limits apply.
 */
import { dayOfWheels, dayWithin } from './days';

/**
 * The last day has an hour, yet the results expected are midnights: a date past the limit must
 * lose the 15.
 */
const limits = [new Date(1900, 0, 1), new Date(2027, 2, 10, 15)] as const;

test.each([
  ['6月 from the 31st', ['1990', '6', '31'], [1990, 6, 30]],
  ['2月 from the 31st', ['1990', '2', '31'], [1990, 2, 28]],
  ['a leap year', ['2000', '2', '31'], [2000, 2, 29]],
  ['a year without 29 February', ['1900', '2', '29'], [1900, 2, 28]],
  ['12月', ['1990', '12', '31'], [1990, 12, 31]],
  ['today', ['2027', '3', '10'], [2027, 3, 10]],
  ['a day to come', ['2027', '3', '31'], [2027, 3, 10]],
  ['a month to come', ['2027', '5', '18'], [2027, 3, 10]],
  ['a day before the first', ['1899', '12', '31'], [1900, 1, 1]],
])('turned to %s', (_, wheels, [year = 0, month = 0, day]) =>
  expect(dayWithin(dayOfWheels(wheels), ...limits)).toEqual(new Date(year, month - 1, day)),
);
