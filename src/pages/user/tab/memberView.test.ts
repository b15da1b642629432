import { isAppStoreSubscription } from '@/pages/card/shared/cardView';
import type { CurrentMemberCard } from '@/services/user';
import { cardUserView, cardView, normalizeStatus } from './memberView';
import { hasPendingAppointmentReminder } from './reminder';

const card: CurrentMemberCard = {
  member_card_user_id: 7,
  member_card_id: 3,
  title: '季卡',
  status: 'active',
};

test('a card with dates holds for its time, any other for good', () => {
  const dated = { ...card, valid_time_choice: 2, expire_start_time: 1, expire_end_time: 2 };
  expect(cardView(dated)?.validity).toEqual({ kind: 'RANGE', startAt: 1, endAt: 2 });
  expect(cardView({ ...dated, expire_end_time: 0 })?.validity).toEqual({ kind: 'PERMANENT' });
  expect(cardView(card)?.validity).toEqual({ kind: 'PERMANENT' });
});

test('a card without a title is still held', () => {
  const untitled = { ...card, title: null, status: undefined };
  expect(cardView(untitled)).toBeUndefined();
  expect(cardUserView(untitled)).toMatchObject({ memberCardUserId: '7', memberCardId: '3', status: 'none' });
  expect(normalizeStatus(cardUserView(null))).toBe('none');
});

test('a subscription of the App Store has its transaction', () => {
  const paid = { payment_code: 'apple_pay', apple_original_transaction_id: '2000' };
  expect(isAppStoreSubscription(paid)).toBe(true);
  expect(isAppStoreSubscription({ ...paid, apple_original_transaction_id: '' })).toBe(false);
  expect(isAppStoreSubscription({ ...paid, payment_code: 'wechat' })).toBe(false);
  expect(isAppStoreSubscription(undefined)).toBe(false);
});

test.each([
  [[{ state: 150, canCheckIn: false }], false],
  [[{ state: 150 }, { state: 100, canCheckIn: false }], true],
  [[{ state: 200, canCheckIn: true }], true],
  [[], false],
])('the bookings %j remind the member: %p', (bookings, reminds) => {
  expect(hasPendingAppointmentReminder(bookings)).toBe(reminds);
});
