/*
 * Checks that the patched `createElement` and toasts translate, and that `LocaleProvider` follows
 * the shared locale. The toast spy has to be in place before `runtimeTexts` is first loaded,
 * because the patch wraps whatever functions it finds then. Each test starts in English and goes
 * back to Chinese afterwards.
 */
import Toast from '@ant-design/react-native/es/toast';
import React, { act } from 'react';
import { Text } from 'react-native';
import { draw } from '@/testing/draw';
import { LocaleProvider, useLocale } from './LocaleProvider';
import { loadEnglish } from './loadEnglish';
import { getCurrentLocale, setCurrentLocale } from './locale';

const shown = jest.spyOn(Toast, 'loading').mockReturnValue(0);

beforeAll(() => {
  // An import would run ahead of the spy, hence `require`. Loading already installs once, so both
  // calls meet the guard against wrapping twice.
  require('./runtimeTexts').installRuntimeTranslations();
  require('./runtimeTexts').installRuntimeTranslations();
});
beforeAll(loadEnglish);
beforeEach(() => act(() => setCurrentLocale('en-US')));
afterEach(() => act(() => setCurrentLocale('zh-CN')));

test('elements from the factory', () => {
  const children = (...given: React.ReactNode[]) => React.createElement(Text, null, ...given).props.children;
  expect(children('共 ', 3, ' 件商品')).toBe('3 items');
  // '剩2门' has no translation as a whole, so the pieces are translated one by one and 2 stays a
  // number.
  expect(children('剩', 2, '门')).toEqual(['Remaining ', 2, ' courses']);
  const inner = React.createElement('b');
  expect(children('取消', inner)).toEqual(['Cancel', inner]);
  expect(React.createElement(Text, { children: '取消' }).props.children).toBe('Cancel');

  const props = { placeholder: '请输入内容', title: 7 };
  // Only `Text` has its children translated; other types get just the listed props, and of those
  // only the strings.
  expect(React.createElement('label', props, '取消').props).toEqual({
    placeholder: 'Please enter content',
    title: 7,
    children: '取消',
  });
  expect(props.placeholder).toBe('请输入内容');
});

test('toasts, translated once', () => {
  Toast.loading('加载中...');
  Toast.loading({ content: '加载中', duration: 0 });
  expect(shown.mock.calls).toEqual([['Loading...'], [{ content: 'Loading', duration: 0 }]]);
});

test('screens follow the locale, which starts from the stored one', async () => {
  function Screen() {
    const { locale, ready } = useLocale();
    return <Text>{`${locale} ${ready}`}</Text>;
  }
  const view = draw(
    <LocaleProvider>
      <Screen />
    </LocaleProvider>,
  );
  // The language switch is off, so the load answers with Chinese and replaces the English set
  // before the test.
  expect(view.text()).toBe('en-US false');
  await act(async () => undefined);
  expect(view.text()).toBe('zh-CN true');
  act(() => setCurrentLocale('en-US'));
  expect(view.text()).toBe('en-US true');
});

test('a provider that has gone leaves the locale alone', async () => {
  // Unmounts before the load settles, so its result must be dropped.
  draw(<LocaleProvider>{null}</LocaleProvider>).update(null);
  await act(async () => undefined);
  expect(getCurrentLocale()).toBe('en-US');
});
