/*
 * Pins down which sessions count as coming, their order, and the words for seats and action.
 */
import { comingSessions, sessionActionText, sessionSeatText } from './courseView';

// At +08:00 now is 12:00: over began at 11:00, first starts at 13:00 and second at 14:00.
// cancelled shares the time of second, so only its state can remove it.
test('the sessions to come, by moment', () => {
  const now = Date.parse('2026-03-08T04:00:00Z');
  const at = (startAtLocal: string) => ({ startAtLocal });
  const over = at('2026-03-08T11:00:00+08:00');
  const second = at('2026-03-08T14:00:00+08:00');
  const first = at('2026-03-08T05:00:00Z');
  const cancelled = { ...second, state: 400 };
  expect(comingSessions([second, cancelled, over, first], now)).toEqual([first, second]);
});

test.each([
  [{ capacity: 8, bookedCount: 5, canBook: false }, '剩余 3 位', '查看'],
  [{ capacity: 8, bookedCount: 9, waitlistCount: 2 }, '2 人候补', '预约'],
  [{ capacity: 8, bookedCount: 8, state: 400 }, '已满', '查看'],
  [{ bookedCount: 2 }, '', '预约'],
])('%j', (session, seats, action) => {
  expect([sessionSeatText(session), sessionActionText(session)]).toEqual([seats, action]);
});
