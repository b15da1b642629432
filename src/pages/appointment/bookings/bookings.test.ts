/*
 * Checks the booking rules and filters on small partial bookings: buttons, countdown, store times,
 * buckets and the check-in text. The expected values are the texts members see, so new wording in
 * the rules has to be matched here.
 */
import { bookingBucket, bookingBucketTitle, resolveBookingFilterParam } from './bookingFilters';
import { checkInTime, offeredActions, rescheduleCountdown, rescheduleDescription } from './bookingRules';

const pending = { rescheduleState: 100, adjustmentId: 'r1' };

// Each row pairs a booking with its button labels in order. The first two show that canCancel
// false takes away what state 100 alone allows, the third that a pending change hides check-in
// despite canCheckIn.
test.each([
  [{ state: 100, canCheckIn: false }, ['取消预约']],
  [{ state: 100, canCheckIn: true, canCancel: false }, ['签到']],
  [{ state: 100, canCheckIn: true, ...pending }, ['确认改期', '免费取消']],
  [{ state: 150 }, ['取消预约']],
  [{ state: 300 }, []],
])('%j offers %j', (booking, texts) => {
  expect(offeredActions(booking).map(({ text }) => text)).toEqual(texts);
});

test('the time left to confirm', () => {
  const now = Date.parse('2026-03-08T00:00:00Z');
  const left = (confirmDeadline?: string) => rescheduleCountdown({ ...pending, confirmDeadline }, now);
  // From midnight, 02:05 is 125 minutes away, 00:59:59 is cut to 59 minutes and 40 seconds to
  // none. The last two deadlines cannot be parsed.
  expect(
    ['2026-03-08T02:05:00Z', '2026-03-08T00:59:59Z', '2026-03-08T00:00:40Z', 'soon', undefined].map(left),
  ).toEqual(['剩余 2 小时 5 分钟', '剩余 59 分钟', '确认时间已过', '请尽快确认', '请尽快确认']);
});

test('a proposed time is told in the time of the store', () => {
  const times = { proposedStartAt: '2026-03-08T13:00:00Z', confirmDeadline: '2026-03-08T06:00:00Z' };
  const told = (more: object) => rescheduleDescription({ ...times, ...more });
  // The clocks in New York go forward between these two times: 06:00Z is still five hours ahead of
  // the store, 13:00Z only four. A single fixed offset would get one of them wrong.
  expect(told({ ...pending, timeZone: 'America/New_York' })).toBe(
    '新时间 03-08 09:00，请在 03-08 01:00 前确认',
  );
  expect(told({ rescheduleState: 200 })).toBe('已改期至 03-08 13:00');
});

test('bookings fall into the filters', () => {
  // The first two share state 150; the pending change alone moves the first to another bucket.
  expect(
    [{ state: 150, ...pending }, { state: 150 }, { state: 600 }, { state: 200 }].map(bookingBucket),
  ).toEqual(['pendingReschedule', 'waitlisted', 'history', 'upcoming']);
  expect(bookingBucketTitle({ state: 600, stateText: 'no_show' })).toBe('未到课');
  expect([resolveBookingFilterParam('history'), resolveBookingFilterParam('cancelled')]).toEqual([
    'history',
    'all',
  ]);
});

test('check-in is announced only while it is waited for', () => {
  const booking = { state: 100, canCheckIn: false, checkinPolicyText: '开课前 30 分钟' };
  // Open check-in and a pending change each silence the text.
  expect([booking, { ...booking, canCheckIn: true }, { ...booking, ...pending }].map(checkInTime)).toEqual([
    '开课前 30 分钟',
    '',
    '',
  ]);
});
