/*
 * Checks that one booking which reminds is enough, whatever its place, and that an empty list
 * doesn't remind.
 */
import { hasPendingAppointmentReminder } from './reminder';

test.each([
  [[{ state: 150, canCheckIn: false }], false],
  [[{ state: 150 }, { state: 100, canCheckIn: false }], true],
  [[{ state: 200, canCheckIn: true }], true],
  [[], false],
])('the bookings %j remind the member: %p', (bookings, reminds) => {
  expect(hasPendingAppointmentReminder(bookings)).toBe(reminds);
});
