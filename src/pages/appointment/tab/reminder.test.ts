/*
 * Checks which booking the reminder picks and how it words it, against a fixed `now` so that days
 * and the one-week limit come out the same on each run. The table gives one booking at a time and
 * compares the label, with undefined for no reminder. The last test mixes kinds and start times to
 * check the order among them.
 */
import type { AppointmentBooking } from '../shared/api/records';
import { buildBookingReminderGroup } from './reminder';

// 23:00 in Shanghai.
const NOW = Date.parse('2026-03-07T15:00:00Z');
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

type Booking = Partial<AppointmentBooking>;

/**
 * A booked class of one hour that begins `start` milliseconds from NOW; `more` overrides fields,
 * also with undefined to take one away.
 */
const at = (start: number, more: Booking = {}): Booking => ({
  state: 100,
  canCheckIn: false,
  startAtLocal: new Date(NOW + start).toISOString(),
  endAtLocal: new Date(NOW + start + 60 * MINUTE).toISOString(),
  timeZone: 'Asia/Shanghai',
  ...more,
});
const waiting = (start: number) => at(start, { state: 150 });

test.each<[string, Booking, string | undefined]>([
  [
    'a reschedule to confirm, even of a cancelled class',
    at(DAY, { state: 400, rescheduleState: 100 }),
    '待确认改期',
  ],
  ['a class open for check-in, whatever its time', { state: 100, canCheckIn: true }, '可签到'],
  ['a class under way', at(-30 * MINUTE), '22:30 上课'],
  ['a class after the store’s midnight', at(90 * MINUTE), '明天 00:30 上课'],
  ['a later class', at(3 * DAY), '03/10 23:00 上课'],
  ['a class that is over', at(-2 * DAY), undefined],
  ['a class without an end that has begun', at(-MINUTE, { endAtLocal: undefined }), undefined],
  ['a class in no known zone', at(DAY, { timeZone: 'Mars/Base' }), undefined],
  ['a waiting place from now on', waiting(0), '候补中'],
  ['a waiting place in exactly a week', waiting(7 * DAY), '候补中'],
  ['a waiting place after that', waiting(7 * DAY + MINUTE), undefined],
  ['a waiting place that came too late', waiting(-MINUTE), undefined],
])('%s', (_, booking, label) => {
  expect(buildBookingReminderGroup([booking], NOW)?.label).toBe(label);
});

test('the most pressing kind wins, and of that the earliest booking', () => {
  const first = at(DAY);
  // The waiting place starts soonest but is of a lesser kind. `first` ties with the fourth entry
  // and wins by standing earlier in the list; the last has no start and drops out.
  const bookings = [waiting(MINUTE), at(2 * DAY), first, at(DAY), at(DAY, { startAtLocal: undefined })];
  expect(buildBookingReminderGroup(bookings, NOW)?.bookings[0]).toBe(first);
  const urgent = at(5 * DAY, { rescheduleState: 100 });
  expect(buildBookingReminderGroup([...bookings, urgent], NOW)?.bookings[0]).toBe(urgent);
});
