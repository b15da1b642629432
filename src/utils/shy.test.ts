/*
 * Checks what `Shy` hides: 18 characters of an `idcard` keep three and four around eleven stars;
 * up to seven stay whole.
 */
import { Shy } from './shy';

test('numbers are shown masked', () => {
  expect(['13812345678', '+8613812345678', '1381234567', '', undefined].map(Shy.phone)).toEqual([
    '138****5678',
    '+8613812345678',
    '1381234567',
    null,
    null,
  ]);
  expect(['110101199003071234', '1234567', '12345', ''].map(Shy.idcard)).toEqual([
    '110***********1234',
    '1234567',
    '12345',
    null,
  ]);
});
