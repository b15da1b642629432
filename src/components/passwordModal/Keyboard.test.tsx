/*
 * Types on the drawn keypad and checks what it hands over and when.
 */
import { act, createRef } from 'react';
import { draw } from '@/testing/draw';
import { type ClearHandle, Keyboard } from './Keyboard';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

test('the digits are handed over each time the sixth is entered', async () => {
  const onChange = jest.fn();
  const onFullFill = jest.fn();
  const keypad = createRef<ClearHandle>();
  const { press } = draw(<Keyboard ref={keypad} onChange={onChange} onFullFill={onFullFill} />);
  // The first delete finds nothing and the 7 comes after the sixth digit, so neither changes the
  // list.
  for (const key of ['删除', ...'1230567', '删除', '9']) await press(key);
  expect(onFullFill.mock.calls).toEqual([['123056'], ['123059']]);
  // Six digits, one delete and the 9 make eight changes.
  expect(onChange).toHaveBeenCalledTimes(8);
  act(() => keypad.current?.clear());
  expect(onChange).toHaveBeenLastCalledWith([]);
});
