/*
 * Marks two of three full classes as booked or waitlisted and checks the action text that each
 * then gets.
 */
import { sessionDisplayActionText } from '../shared/rules/scheduleRules';
import { markOwnSessions } from './ownBookings';

test('the schedule tells a member of their own classes', () => {
  const sessions = ['a', 'b', 'c'].map(id => ({ id, state: 200, capacity: 8, bookedCount: 8 }));
  const marked = markOwnSessions(sessions, [
    { id: 1, sessionId: 'a', state: 100 },
    { id: 2, sessionId: 'b', state: 150 },
  ]);
  expect(marked.map(session => sessionDisplayActionText(session, true))).toEqual([
    '已预约',
    '候补中',
    '候补',
  ]);
  // The same object and no copy: a session without a booking is passed on untouched.
  expect(marked[2]).toBe(sessions[2]);
});
