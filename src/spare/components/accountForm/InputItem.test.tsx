/*
 * Types into a drawn `InputItem` and follows what the field shows and what its callbacks are told.
 */
import { act } from 'react';
import { draw } from '@/testing/draw';
import { InputItem } from './InputItem';

const type = (field: HTMLElement, text: string) =>
  act(async () => {
    // React ignores an input event if the value seems unchanged; the prototype's setter gets round
    // its tracking on the element.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });

test('a row shows what is typed until its form gives another value, and what is wrong with it', async () => {
  const told: string[] = [];
  const row = (value: string, validateMessage?: string) => (
    <InputItem
      placeholder="手机号"
      value={value}
      format={text => text.slice(0, 4)}
      validateMessage={validateMessage}
      onChangeText={text => told.push(`text ${text}`)}
      onChange={text => told.push(`change ${text}`)}
    />
  );
  const screen = draw(row('1'));
  const field = screen.find('手机号') as HTMLInputElement;
  await type(field, '13800');
  // `format` shortens only what is shown; the callbacks get all five digits.
  expect([field.value, told]).toEqual(['1380', ['text 13800', 'change 13800']]);
  screen.update(row('1', '手机号格式不正确'));
  expect([field.value, screen.text()]).toEqual(['1380', '手机号格式不正确']);
  // '139' differs from the last given '1', so it replaces the typed text.
  screen.update(row('139'));
  expect([field.value, screen.text()]).toEqual(['139', '']);
});
