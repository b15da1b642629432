/*
 * Checks how long a card holds and what is said and offered for it. validityOf makes a span of raw
 * fields, and deriveValidity and statusAt judge a span against a time handed in. The tests of time
 * share one fixed now, so they don't depend on the day they run.
 */
import { deriveCourseModeCopy, deriveCta, isAppStoreSubscription, validityOf } from './cardView';
import { deriveValidity, statusAt } from './validity';

/**
 * Date counts months from 0, so this is noon on 15 June 2026, local time.
 */
const now = new Date(2026, 5, 15, 12).getTime();
const range = (startAt: number | string, endAt?: number | string) =>
  deriveValidity({ kind: 'RANGE', startAt, endAt }, now);

test('how long a card holds', () => {
  const seconds = (day: number) => new Date(2026, 5, day).getTime() / 1000;
  const holds = { isActive: true, expireText: '有效期至 2026-06-20' };
  expect(deriveValidity({ kind: 'PERMANENT' }, now)).toEqual({ isActive: true, expireText: '永久有效' });
  expect(range(seconds(1), seconds(20))).toEqual(holds);
  expect(range(String(seconds(1)), seconds(20) * 1000)).toEqual(holds);
  expect(range('2026-06-01', '2026-06-20 08:00:00')).toEqual(holds);
  // East of UTC+4, 04:00 on the 20th is written as the 19th in ISO form, yet the text must still
  // show the local day.
  expect(range('2026-06-01T00:00:00Z', new Date(2026, 5, 20, 4).toISOString())).toEqual(holds);
  // A start 59 seconds ahead lies within the minute that deriveValidity allows, so the card is
  // active already; the 61 seconds used further down lie outside it.
  expect(range(now + 59_000, seconds(20))).toEqual(holds);
  expect(range(seconds(1), seconds(14))).toEqual({ isActive: false, expireText: '已于 2026-06-14 到期' });
});

test('a card that runs out is no longer said to hold', () => {
  const status = (startAt: string, endAt: string) =>
    statusAt('active', { kind: 'RANGE', startAt, endAt }, now);
  // An end equal to now still holds, because statusAt asks for an end strictly before now. The
  // start isn't looked at, so a card that begins tomorrow keeps the status it was given.
  expect(status('2026-06-01', '2026-06-15 12:00:00')).toBe('active');
  expect(status('2026-06-01', '2026-06-15 11:59:59')).toBe('expired');
  expect(status('2026-06-16', '2026-06-20')).toBe('active');
  expect(statusAt('active', { kind: 'PERMANENT' }, now)).toBe('active');
});

test('a card that starts later has not expired', () => {
  expect(range(now + 61_000, '2026-06-20')).toEqual({ isActive: false, expireText: '有效期至 2026-06-20' });
});

// 12345 is all digits but too small for a time, 30 February rolls over into March, and 25 is no
// hour. The card then still counts as active.
test.each(['', '2026-02-30', '2026-6-1', '2026-06-20 25:00:00', 12345, undefined])(
  'the date %p cannot be read',
  date => {
    expect(range('2026-06-01', date)).toEqual({ isActive: true, expireText: '有效期信息异常' });
  },
);

test('what is offered for a card', () => {
  expect(deriveCta('none', true).primaryText).toBe('去开通');
  expect(deriveCta('expired', true).primaryText).toBe('重新开通');
  expect(deriveCta('active', false).primaryText).toBe('重新开通');
  expect(deriveCta('active', true).primaryText).toBe('立即续费');
  expect(deriveCourseModeCopy('CATEGORY')).toBe('解锁指定分类课程');
  expect(deriveCourseModeCopy()).toBe('开通解锁课程');
});

test('a card with dates holds for its time, any other for good', () => {
  // validityOf passes the times on unread, so 1 and 2 will do here, while an end of 0 counts as
  // none.
  const dated = { valid_time_choice: 2, expire_start_time: 1, expire_end_time: 2 };
  expect(validityOf(dated)).toEqual({ kind: 'RANGE', startAt: 1, endAt: 2 });
  expect(validityOf({ ...dated, expire_end_time: 0 })).toEqual({ kind: 'PERMANENT' });
  expect(validityOf({})).toEqual({ kind: 'PERMANENT' });
});

test('a subscription of the App Store has its transaction', () => {
  const paid = { payment_code: 'apple_pay', apple_original_transaction_id: '2000' };
  expect(isAppStoreSubscription(paid)).toBe(true);
  expect(isAppStoreSubscription({ ...paid, apple_original_transaction_id: '' })).toBe(false);
  expect(isAppStoreSubscription({ ...paid, payment_code: 'wechat' })).toBe(false);
  expect(isAppStoreSubscription(undefined)).toBe(false);
});
