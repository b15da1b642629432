/*
 * Tests the number rules on their own first, then a drawn stepper, where typing, leaving the field
 * and pressing the buttons must agree on one value.
 */
import { act } from 'react';
import { draw } from '@/testing/draw';
import { Stepper } from './Stepper';
import { allowed, canStep, shownValue, stepped } from './stepperValue';

test.each([
  [12, { max: 10 }, 10],
  ['-3', { min: 0 }, 0],
  ['1.234', { digits: 2 }, 1.23],
  [0.5, { stringMode: true }, '0.5'],
  ['abc', {}, undefined],
  ['-', {}, undefined],
  ['', {}, undefined],
])('of %j the rules %j make %j', (candidate, rules, value) => expect(allowed(candidate, rules)).toBe(value));

test('steps are exact, and end at the bounds', () => {
  // Decimal arithmetic gives 0.3, where 0.2 + 0.1 in floating point gives 0.30000000000000004. An
  // empty value steps from 0, and the result is a text even for numbers.
  expect([stepped(0.2, 0.1, 1), stepped(null, 1, -1), stepped('0.3', '0.1', -1)]).toEqual([
    '0.3',
    '-1',
    '0.2',
  ]);
  // At the bound there is no room, half a step below it there is, and an empty value has room on
  // both sides.
  expect([
    canStep('10', { max: 10 }, 1),
    canStep(9.5, { max: 10 }, 1),
    canStep(null, { min: 0 }, -1),
  ]).toEqual([false, true, true]);
  expect([shownValue(1.5, 2), shownValue(null, 2)]).toEqual(['1.50', '']);
});

/**
 * Calls the prototype's setter, past the one that React puts on the element to track its value.
 * With a plain assignment React would see no change and skip `onChange`.
 */
function type(text: string) {
  const field = document.querySelector('input');
  if (!field) throw new Error('no field');
  act(() => {
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
}

test('the field keeps what is typed until it is left, and the value keeps to the rules', async () => {
  const onChange = jest.fn();
  const { press } = draw(<Stepper defaultValue={9} max={10} digits={1} onChange={onChange} />);
  const field = () => document.querySelector('input');

  expect(field()?.value).toBe('9.0');
  act(() => field()?.focus());
  expect(field()?.value).toBe('9');
  type('12');
  expect(field()?.value).toBe('12');
  act(() => field()?.blur());
  expect(field()?.value).toBe('10.0');

  await press('增加');
  await press('减少');
  await press('减少');
  type('x');
  // 12 is clamped to 10; plus is disabled at the maximum and reports nothing; the two presses of
  // minus give 9 and 8; x is no number and falls back to the default 9.
  expect(onChange.mock.calls).toEqual([[10], [9], [8], [9]]);
});
