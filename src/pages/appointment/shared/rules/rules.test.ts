/*
 * Checks the rules for bookings and sessions, the texts made from server values, the keys of
 * writes and the cancellation quote. The functions are called directly with small partial records,
 * and clocks are passed in so that keys are predictable. Expected texts are the Chinese source
 * texts.
 */
import { tx } from '@/i18n/tx';
import { formatDateTime } from '../time/formatDateTime';
import { cancellationConfirmation, readCancellationQuote } from './cancellation';
import {
  appointmentBookingActions,
  canCheckInAppointmentBooking,
  sessionBookable,
  sessionParticipationKey,
} from './states';
import { formatDuration, formatHour, localizeAppointmentText } from './texts';
import { createAppointmentIdempotencyKeyStore, createOrReuseAppointmentBookingCommand } from './writeKeys';

test('what a member may do with a session', () => {
  // In order: a waitlist place is enough; without canBook the open state decides; a cancelled
  // booking (400) leaves the member free to book again, an attended one (300) doesn't; canBook
  // false outweighs state 200.
  expect(
    [
      { canBook: false, canWaitlist: true },
      { state: 200 },
      { myBookingId: 1, myBookingState: 400, state: 200 },
      { myBookingId: 1, myBookingState: 300, state: 200 },
      { canBook: false, state: 200 },
    ].map(sessionBookable),
  ).toEqual([true, true, true, false, false]);
  const joined = { myBookingId: 1, myBookingState: 100 };
  // The booking passed along counts only if its id is that of myBookingId, so the pending
  // reschedule of booking 2 is ignored. State 999 has no row in the table but still counts as
  // taking part.
  expect([
    sessionParticipationKey(joined),
    sessionParticipationKey(joined, { id: 1, state: 150 }),
    sessionParticipationKey(joined, { id: 1, rescheduleState: 100 }),
    sessionParticipationKey(joined, { id: 2, rescheduleState: 100 }),
    // The booking may come without a state of its own.
    sessionParticipationKey(joined, { id: 1 }),
    sessionParticipationKey({ isFixedClassMemberIncluded: true }),
    sessionParticipationKey({ myBookingId: 1, myBookingState: 999 }),
  ]).toEqual(['已预约', '候补中', '待确认改期', '已预约', '已预约', '固定班已安排', '状态更新中']);
  // The server's explicit false wins over state 100, which would allow check-in by itself.
  expect(canCheckInAppointmentBooking({ canCheckIn: false, state: 100 })).toBe(false);
  expect(appointmentBookingActions({ canCheckIn: true, rescheduleState: 100 }).primary).toBe('viewBooking');
});

test('texts', () => {
  // The first and last match a whole phrase once case and separators are gone. The sentence
  // matches none, so just the known word in it is replaced.
  expect(
    ['Late_Cancelled', 'Your booking was cancelled', { String: 'x', Valid: false }, 'No-Show'].map(value =>
      localizeAppointmentText(value, '暂不可约'),
    ),
  ).toEqual(['逾期取消', 'Your booking was 已取消', '暂不可约', '未到课']);
  expect([90, 120, 45, 0, undefined].map(formatDuration)).toEqual([
    '1小时30分钟',
    '2小时',
    '45分钟',
    '-',
    '-',
  ]);
  // 2.999 rounds to '3.00' before its zeros are cut; 10 is whole and must keep its zero.
  expect([1.5, 2.25, 2.999, 10, 'x'].map(formatHour)).toEqual(['1.5', '2.25', '3', '10', '0']);
  expect(formatDateTime('2024-05-01T23:30:00+08:00')).toBe('05月01日 23:30');
  expect(formatDateTime('2024-05-01 23:30:00')).toBe('-');
});

test('a write keeps its key until it has succeeded', () => {
  // The clock moves on with each reading, so a key made anew differs from the earlier one.
  let now = 1;
  const keys = createAppointmentIdempotencyKeyStore(() => now++);
  const first = keys.get('cancel', 42);
  expect(first).toBe('tavik-member-cancel-42-1');
  // The subject is trimmed and compared as text, so the number and the padded string share one
  // key.
  expect(keys.get('cancel', ' 42 ')).toBe(first);
  keys.clear('cancel', 42);
  expect(keys.get('cancel', 42)).not.toBe(first);
  // The colon in the subject becomes a dash in the key.
  expect(keys.get('confirm-reschedule', '42:7')).toMatch(/^tavik-member-confirm-reschedule-42-7-/);
  // 0 is falsy and counts as no subject at all.
  expect(() => keys.get('check-in', 0)).toThrow();

  const input = { storeId: 12, sessionId: 's', userId: 3, joinWaitlistWhenFull: false };
  const command = createOrReuseAppointmentBookingCommand(null, input, () => 5);
  // The copy shows that the fields are compared, not the object; below, '12' is not the same as
  // 12, so a new key is made.
  expect(createOrReuseAppointmentBookingCommand(command, { ...input }, () => 6)).toBe(command);
  expect(createOrReuseAppointmentBookingCommand(command, { ...input, storeId: '12' }, () => 6)).toMatchObject(
    {
      idempotencyKey: 'app-s-6',
    },
  );
});

test.each([
  [0, true],
  [1.5, true],
  ['1.50', true],
  ['01', false],
  ['1.', false],
  [-1, false],
  ['1e3', false],
])('a cancellation that costs %s', (cancelHourCost, readable) => {
  const terms = { willDeductOnCancel: true, freeCancelDeadline: '2024-05-01T10:00:00Z', cancelHourCost };
  const quote = readCancellationQuote(terms);
  expect(Boolean(quote)).toBe(readable);
  // The cost is shown as it came: '1.50' keeps its last zero.
  if (quote) expect(cancellationConfirmation(quote, tx).message).toContain(`扣除 ${cancelHourCost} 课时`);
});
