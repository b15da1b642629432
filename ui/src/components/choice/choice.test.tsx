/*
 * Presses radios, checkboxes and list rows by their labels and checks what the callbacks hear and
 * what `aria-checked` says. The cases cover groups, choices on their own, and the passage from a
 * state held by the owner to one held by the component.
 */
import { draw } from '@/testing/draw';
import { Checkbox } from './Checkbox';
import { CheckList } from './CheckList';
import { Radio } from './Radio';

test('a group of radios keeps one, and a radio on its own can be put out again', async () => {
  const [group, member, own] = [jest.fn(), jest.fn(), jest.fn()];
  const { press } = draw(
    <>
      <Radio.Group onChange={group}>
        <Radio value="a" onChange={member}>
          a
        </Radio>
        <Radio value="b">b</Radio>
      </Radio.Group>
      <Radio onChange={own}>own</Radio>
    </>,
  );
  // The second press on "a" asks to uncheck it: the group ignores that and stays silent, while the
  // radio's own callback hears false. Choosing "b" then tells "a" nothing. The lone radio has no
  // group and goes on and off.
  for (const label of ['a', 'a', 'b', 'own', 'own']) await press(label);
  expect(group.mock.calls).toEqual([['a'], ['b']]);
  expect(member.mock.calls).toEqual([[true], [false]]);
  expect(own.mock.calls).toEqual([[true], [false]]);
  const checked = [...document.querySelectorAll('[role=radio]')].map(one => one.getAttribute('aria-checked'));
  expect(checked).toEqual(['false', 'true', 'false']);
});

test('a label can be a number, or made of several parts', () => {
  // The first label arrives as two children, the second as a bare number; neither is an element,
  // so `Choice` has to put them in a text.
  const { text } = draw(
    <>
      <Radio>{3} 节</Radio>
      <Checkbox>{7}</Checkbox>
    </>,
  );
  expect(text()).toBe('3 节7');
});

// `multiple` also selects what is drawn: undefined stands for the checkbox group, true and false
// for a list.
test.each([
  ['a group of checkboxes', undefined, [['a'], ['a', 'b'], ['b']]],
  ['a list of several', true, [['a'], ['a', 'b'], ['b']]],
  ['a list of one', false, [['a'], ['b'], ['a']]],
])('%s tells the chosen values in the order of the presses', async (_, multiple, changes) => {
  const onChange = jest.fn();
  const { press } = draw(
    multiple === undefined ? (
      <Checkbox.Group onChange={onChange}>
        <Checkbox value="a">a</Checkbox>
        <Checkbox value="b">b</Checkbox>
        <Checkbox value="c" disabled>
          c
        </Checkbox>
      </Checkbox.Group>
    ) : (
      <CheckList multiple={multiple} onChange={onChange}>
        <CheckList.Item value="a">a</CheckList.Item>
        <CheckList.Item value="b">b</CheckList.Item>
        <CheckList.Item value="c" readOnly>
          c
        </CheckList.Item>
      </CheckList>
    ),
  );
  // "c" is disabled or read-only, so its press must leave no call. With several allowed, the last
  // "a" removes the first one and leaves "b"; in a list of one it replaces "b".
  for (const label of ['a', 'c', 'b', 'a']) await press(label);
  expect(onChange.mock.calls).toEqual(changes.map(change => [change]));
});

test('a value that its owner holds stays until the owner changes it, and stays when the owner lets go', async () => {
  const onChange = jest.fn();
  const box = (checked?: boolean) => (
    <Checkbox checked={checked} onChange={onChange}>
      a
    </Checkbox>
  );
  const { press, update } = draw(box(true));
  const checked = () => document.querySelector('[role=checkbox]')?.getAttribute('aria-checked');
  await press('a');
  // The owner was told false but did not pass it on, so the box still shows true.
  expect([checked(), onChange.mock.calls]).toEqual(['true', [[false]]]);
  // Without `checked` the box takes over from the last value, true, and the next press can switch
  // it off.
  update(box());
  expect(checked()).toBe('true');
  await press('a');
  expect(checked()).toBe('false');
});
