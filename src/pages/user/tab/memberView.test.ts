/*
 * Checks that a card lacking title and status yields no `cardView` but still a `cardUserView`,
 * with ids as texts and status "none".
 */
import type { CurrentMemberCard } from '@/services/user';
import { cardUserView, cardView, normalizeStatus } from './memberView';

const card: CurrentMemberCard = {
  member_card_user_id: 7,
  member_card_id: 3,
  title: '季卡',
  status: 'active',
};

// No card at all ends in "none" too.
test('a card without a title is still held', () => {
  const untitled = { ...card, title: null, status: undefined };
  expect(cardView(untitled)).toBeUndefined();
  expect(cardUserView(untitled)).toMatchObject({ memberCardUserId: '7', memberCardId: '3', status: 'none' });
  expect(normalizeStatus(cardUserView(null))).toBe('none');
});
