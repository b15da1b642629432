/*
 * Pins down the time rules of the booking screens: which texts and zone names are refused and with
 * which reason and field, how store days and ranges fall around clock changes, and what is shown
 * for a time. The current moment is passed in where it matters, so the results don't depend on the
 * day of the run.
 */
import {
  appointmentDisplayInstant,
  appointmentLeaveRange,
  appointmentScheduleRange,
  appointmentToday,
  appointmentUpcomingRange,
  businessDateToRFC3339,
  calendarDateTimeToRFC3339,
  parseRFC3339,
  validateBusinessTimeZone,
} from './time';

const SHANGHAI = 'Asia/Shanghai';
const NEW_YORK = 'America/New_York';
const refusal = (reason: string, field?: string) =>
  expect.objectContaining({ reason, ...(field && { field }) });
/**
 * Hands back the error instead of throwing it, so one comparison serves for results and refusals;
 * a call that wrongly succeeds then fails against the expected refusal.
 */
const refused = (run: () => unknown) => {
  try {
    return run();
  } catch (error) {
    return error;
  }
};

test.each([
  '2024-05-01 10:00:00Z',
  '2024-05-01t10:00:00z',
  '2024-05-01T10:00Z',
  '2024-05-01T10:00:00.1234567Z',
  '2024-05-01T10:00:00+0800',
  '2024-05-01T10:00:00-00:00',
  '2024-05-01T10:00:00+24:00',
  '2023-02-29T10:00:00Z',
  '2024-05-01T24:00:00Z',
  '2024-05-01T23:59:60Z',
  '0000-01-01T00:00:00Z',
  null,
])('%s is no instant', text => {
  expect(refused(() => parseRFC3339(text))).toEqual(refusal('TIME_FORMAT_INVALID', 'time'));
});

// +05:30 is 5.5 × 3600 = 19800 seconds, taken off the written clock time to get 04:30 UTC.
test('an instant keeps its offset and fraction', () => {
  const { epochMs, offsetSeconds, fraction } = parseRFC3339('2024-02-29T10:00:00.5+05:30');
  expect([epochMs, offsetSeconds, fraction]).toEqual([Date.parse('2024-02-29T04:30:00.500Z'), 19800, '5']);
});

// Names are matched exactly, so a leading space or lower case is enough to be refused.
test.each(['', ' UTC', 'Local', '+08:00', 'Asia/Nowhere', 'asia/shanghai'])('"%s" is no zone', name => {
  expect(refused(() => validateBusinessTimeZone(name))).toEqual(
    refusal('BUSINESS_TIMEZONE_UNAVAILABLE', 'timeZone'),
  );
});

test('a time that the store skips or repeats is refused, its neighbours are not', () => {
  const at = (date: string, time: string) => refused(() => calendarDateTimeToRFC3339(date, time, NEW_YORK));
  const ambiguous = refusal('LOCAL_TIME_INVALID_OR_AMBIGUOUS');
  // New York skips 02:30 on the first date, and shows 01:30 twice on the second, at -04:00 and at
  // -05:00.
  expect([at('2024-03-10', '02:30'), at('2024-11-03', '01:30')]).toEqual([ambiguous, ambiguous]);
  expect([at('2024-03-10', '03:30'), at('2024-11-03', '02:30')]).toEqual([
    '2024-03-10T07:30:00.000Z',
    '2024-11-03T07:30:00.000Z',
  ]);
  // Clocks in Beirut jump from midnight to one o'clock.
  expect(refused(() => businessDateToRFC3339('2024-03-31', 'Asia/Beirut'))).toEqual(ambiguous);
});

test('the schedule covers 31 days and the whole week of the selected date', () => {
  const now = Date.parse('2024-05-15T04:00:00Z');
  // Today is 15 May, so 31 days end at 15 June; the week of Friday 21 June starts on the 17th and
  // moves the end to the 24th.
  expect(appointmentScheduleRange('2024-06-21', SHANGHAI, now)).toEqual({
    from: '2024-05-15T00:00:00+08:00',
    to: '2024-06-24T00:00:00+08:00',
  });
  // An earlier selection moves the start instead: 7 May is a Tuesday, so the range opens on Monday
  // the 6th.
  expect(appointmentScheduleRange('2024-05-07', SHANGHAI, now)).toEqual({
    from: '2024-05-06T00:00:00+08:00',
    to: '2024-06-15T00:00:00+08:00',
  });
  // The range crosses the end of daylight saving: each end has its own offset.
  expect(appointmentUpcomingRange(NEW_YORK, 31, Date.parse('2024-10-20T12:00:00Z'))).toEqual({
    from: '2024-10-20T00:00:00-04:00',
    to: '2024-11-20T00:00:00-05:00',
  });
  // Both arguments are bad; the day count is checked before the zone, so `days` is the field
  // named.
  expect(refused(() => appointmentUpcomingRange('nowhere', 1.5, now))).toEqual(
    refusal('TIME_FORMAT_INVALID', 'days'),
  );
});

test('today is the day of the store', () => {
  // This is 00:30 on 2 May in Shanghai, but still 12:30 on 1 May in New York.
  const now = Date.parse('2024-05-01T16:30:00Z');
  expect([appointmentToday(SHANGHAI, now), appointmentToday(NEW_YORK, now)]).toEqual([
    '2024-05-02',
    '2024-05-01',
  ]);
});

test('a leave ends after it starts', () => {
  const leave = (start: string, end: string) => refused(() => appointmentLeaveRange(start, end, SHANGHAI));
  expect(leave('2024-05-01 09:00', '2024-05-01 18:00')).toEqual({
    startAt: '2024-05-01T01:00:00.000Z',
    endAt: '2024-05-01T10:00:00.000Z',
  });
  expect(leave('2024-05-01 09:00', '2024-05-01 09:00')).toEqual(refusal('TIME_FORMAT_INVALID', 'endAt'));
  // Both texts are bad, and the start is the one reported because it is resolved first.
  expect(leave('2024-5-1 9:00', 'later')).toEqual(refusal('TIME_FORMAT_INVALID', 'startAt'));
});

test.each([
  ['2024-05-01T02:00:00Z', SHANGHAI, '2024-05-01T10:00:00+08:00'],
  ['2024-05-01 10:00:00', SHANGHAI, '2024-05-01T10:00:00+08:00'],
  ['2024-05-01T02:00:00Z', 'UTC', '2024-05-01T02:00:00+00:00'],
  ['2024-05-01 10:00', SHANGHAI, ''],
  ['2024-05-01T02:00:00Z', '', ''],
])('%s is shown in %s as %s', (time, zone, shown) =>
  expect(appointmentDisplayInstant(time, zone)).toBe(shown),
);
