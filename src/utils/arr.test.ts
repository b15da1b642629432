/*
 * Checks which list helpers work on the list they are given, and that values match by strict
 * equality.
 */
import { Arr } from './arr';

test('del and merge change the list that they return, the others leave it', () => {
  const list = [1, 1, 2];
  expect(Arr.del(1, list)).toBe(list);
  // `toBe` compares identity: the same array comes back, by now [2] and then [2, 3, 4].
  expect(Arr.merge(list, [3, 4])).toBe(list);
  expect(list).toEqual([2, 3, 4]);
  expect(Arr.toggle(3, list)).toEqual([2, 4]);
  expect(Arr.toggle(5, list)).toEqual([2, 3, 4, 5]);
  expect(list).toEqual([2, 3, 4]);
});

test('compares strictly', () => {
  expect(Arr.inArray('1', [1])).toBe(false);
  expect(Arr.unique([1, '1', 1])).toEqual([1, '1']);
  const [a, b] = [{ id: 1 }, { id: 2 }];
  // This is another object than `b`, yet it takes `b` out, since only the `id` is compared.
  expect(Arr.toggleByField({ id: 2 }, 'id', [a, b])).toEqual([a]);
  expect(Arr.toggleByField({ id: 3 }, 'id', [a, b])).toHaveLength(3);
});

test('mergeAll skips what is no list', () => {
  expect(Arr.mergeAll([[1], [], undefined, null, [2, 3]])).toEqual([1, 2, 3]);
});
