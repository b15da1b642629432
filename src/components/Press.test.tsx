/*
 * Checks which taps `Press` and `Chips` let through when they come in quick succession, after the
 * clock has moved or on a screen that was left, and that `Text` translates its pieces together.
 * Most of the tap cases go through `twoTaps`, which draws one `Press` in a faked navigation
 * context and returns how often its handler ran.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { loadEnglish } from '@/i18n/loadEnglish';
import { setCurrentLocale } from '@/i18n/locale';
import { draw } from '@/testing/draw';
import { Chips } from './Chips';
import { Press, type PressProps } from './Press';
import { Text } from './Text';

async function twoTaps(props: PressProps, isFocused = () => true) {
  const onPress = jest.fn();
  const screen = draw(
    <NavigationContext value={{ isFocused } as NavigationProp<ParamListBase>}>
      <Press {...props} onPress={onPress}>
        <Text>好</Text>
      </Press>
    </NavigationContext>,
  );
  await screen.press('好');
  await screen.press('好');
  return onPress.mock.calls.length;
}

test.each<[string, PressProps, number]>([
  ['a button', {}, 1],
  ['a link', { accessibilityRole: 'link' }, 1],
  ['a stepper', { repeats: true }, 2],
  ['a box to tick', { role: 'checkbox' }, 2],
])('two quick taps on %s', async (_, props, counted) => {
  expect(await twoTaps(props)).toBe(counted);
});

test('a double tap on a chip chooses no other one that has moved under the finger', async () => {
  const choose = jest.fn();
  const choices = ['全部', '即将上课', '候补中'].map(title => ({ key: title, title }));
  const screen = draw(<Chips choices={choices} current="全部" onChoose={choose} />);
  await screen.press('即将上课');
  await screen.press('候补中');
  expect(choose.mock.calls).toEqual([['即将上课']]);
});

test('a clock that is set back between two taps holds up neither', async () => {
  // The first two readings give 5000 and later ones 0, so the time since the first tap can come
  // out as -5000. A bare "less than the limit" would take that for a slip.
  const clock = jest
    .spyOn(Date, 'now')
    .mockReturnValueOnce(5000)
    .mockReturnValueOnce(5000)
    .mockReturnValue(0);
  expect(await twoTaps({})).toBe(2);
  clock.mockRestore();
});

test('a screen that has been left takes no tap', async () => {
  // With `repeats` no tap is dropped as a slip, so the 0 comes from the focus check alone.
  expect(await twoTaps({ repeats: true }, () => false)).toBe(0);
});

test('a text drawn in pieces is translated as a whole', async () => {
  await loadEnglish();
  setCurrentLocale('en-US');
  // JSX hands over three children here, the number between two strings, and no piece alone could
  // become "3 items".
  expect(draw(<Text>共 {3} 件商品</Text>).text()).toBe('3 items');
  setCurrentLocale('zh-CN');
});
