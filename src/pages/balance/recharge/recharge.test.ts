/*
 * Checks hasArrived for a recharge of 20 against one earlier account and several later ones.
 */
import { hasArrived } from './recharge';

const before = { balance: '50.10', recharges: [{ id: 1, amount: '20.00' }] };

// The limit is exact: 70.10 less 50.10 makes 2000 fen and is enough, 70.09 makes 1999 and is not.
// The spent recharge counts through its new id, with the number 20 equal to the text '20'.
test.each([
  ['nothing has changed', before, false],
  ['the money is there', { ...before, balance: '70.10' }, true],
  ['less has come', { ...before, balance: '70.09' }, false],
  ['it is noted, and spent already', { balance: '0.00', recharges: [{ id: 2, amount: 20 }] }, true],
  ['another amount is noted', { ...before, recharges: [{ id: 2, amount: '30.00' }] }, false],
])('a recharge of 20 when %s', (_, now, arrived) => {
  expect(hasArrived({ amount: '20', before }, now)).toBe(arrived);
});
