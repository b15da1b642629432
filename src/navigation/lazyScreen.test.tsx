/*
 * Checks that `lazyScreen` leaves the module alone until the options are asked for, then loads it
 * once, and that options may be an object or a function of the route.
 */
import { standardOptions } from '@/components/screenOptions';
import { loadEnglish } from '@/i18n/loadEnglish';
import { setCurrentLocale } from '@/i18n/locale';
import { lazyScreen } from './lazyScreen';

const Screen = () => null;
const route = { params: { resumed: true } };

test("a phone's route has its options when it opens, and loads nothing before", async () => {
  await loadEnglish();
  const module = { default: Screen, screenProps: { options: standardOptions('首页') } };
  // Returns the module itself, not a promise, so the very first call of `options` already has it.
  const load = jest.fn(() => module);
  const { options } = lazyScreen(load);
  expect(load).not.toHaveBeenCalled();
  // The locale changes between two calls on the same module: the title is translated at each call,
  // not stored with the first result.
  setCurrentLocale('en-US');
  expect(options({ route })).toMatchObject({ headerShown: false, title: 'Home' });
  setCurrentLocale('zh-CN');
  expect(options({ route }).title).toBe('首页');
  expect(load).toHaveBeenCalledTimes(1);
});

test('options may follow from the parameters', () => {
  const module = {
    default: Screen,
    screenProps: { options: (opened: { route: object }) => ({ title: JSON.stringify(opened.route) }) },
  };
  const { options } = lazyScreen(() => module);
  expect(options({ route }).title).toBe(JSON.stringify(route));
});
