/*
 * Checks translation, placeholder filling, the protection of written texts and the storing of the
 * locale choice. The language switch is replaced by a getter over `offered`, so a test can turn it
 * on halfway. The current locale is shared by the tests, hence the reset after each one.
 */
import { keyValue } from '@/platform/keyValue';
import { loadEnglish } from './loadEnglish';
import {
  changeLocale,
  getCurrentLocale,
  type Locale,
  loadStoredLocale,
  normalizeLocale,
  setCurrentLocale,
} from './locale';
import { tx, txNode, txOptional } from './tx';
import { written } from './written';

const offered = { LANGUAGE_SWITCH_ENABLED: false };
jest.mock('./languageSwitch', () => ({
  get LANGUAGE_SWITCH_ENABLED() {
    return offered.LANGUAGE_SWITCH_ENABLED;
  },
}));

// Until the English texts are loaded, `tx` hands the Chinese back even under 'en-US'.
beforeAll(loadEnglish);
afterEach(() => setCurrentLocale('zh-CN'));

const question = '现在取消将扣除 {{hours}} 课时，确定取消吗？';

// Filling makes one pass: a value of '{{b}}' is not filled again, `{{b}}` and `{{toString}}`
// become empty because `params` has no own entry for them, and `{{c-d}}` stays because a hyphen is
// no word character. In plurals only a count of exactly '1' takes the singular; the sign is not
// part of the count, so '-1 课时' gives 'class hour' while '1.5课时' gives 'class hours'.
test.each<[Locale, string, Record<string, unknown> | undefined, string]>([
  ['zh-CN', '确定', undefined, '确定'],
  ['zh-CN', question, { hours: 2 }, '现在取消将扣除 2 课时，确定取消吗？'],
  ['zh-CN', question, undefined, question],
  ['zh-CN', '{{ a }}|{{b}}|{{toString}}|{{c-d}}', { a: '{{b}}', c: 1 }, '{{b}}|||{{c-d}}'],
  ['en-US', '确定', undefined, 'OK'],
  ['en-US', question, { hours: 2 }, 'Cancelling now will deduct 2 class hours. Continue?'],
  ['en-US', '加载中...', undefined, 'Loading...'],
  ['en-US', '加载中', undefined, 'Loading'],
  ['en-US', '系统异常，请稍后再试', undefined, 'System error. Please try again later.'],
  ['en-US', '共 12 门课程', undefined, '12 courses'],
  ['en-US', '剩余 1 小时 5 分钟', undefined, '1h 5m left'],
  ['en-US', '1.5课时', undefined, '1.5 class hours'],
  ['en-US', '-1 课时', undefined, '-1 class hour'],
  ['en-US', '共 1 件商品', undefined, '1 item'],
  ['en-US', '05月07日可约', undefined, '05/07 available'],
  ['en-US', '5月7日可约', undefined, '5月7日可约'],
  ['en-US', '库存 有货', undefined, 'Stock 有货'],
  ['en-US', '3人团 ￥9', undefined, '3-person group ¥9'],
  ['en-US', 'constructor', undefined, 'constructor'],
  ['en-US', '1分钟前', undefined, '1 min ago'],
  ['en-US', '1天前', undefined, '1 day ago'],
  ['en-US', '3天前', undefined, '3 days ago'],
  ['en-US', '小雨 · 4 个课时包 · 30 天临期 1', undefined, '小雨 · 4 class packs · 1 expiring soon'],
  ['en-US', '开课前 6 小时可免费取消', undefined, '开课前 6 小时可免费取消'],
])('%s: %s with %j', (locale, text, params, expected) => {
  setCurrentLocale(locale);
  expect(tx(text, params)).toBe(expected);
});

test('what is written stays as it stands, though the app has the same text', () => {
  // Built anew on each call, because `written` adds its marks only outside Chinese. The marks are
  // invisible and are removed here to compare what is seen.
  const told = () =>
    tx(`${written('打卡 · 3人')} · ${tx(written('收藏'))} · 3人`).replace(/[\u2068\u2069]/g, '');
  expect(told()).toBe('打卡 · 3人 · 收藏 · 3人');
  setCurrentLocale('en-US');
  // Only the '3人' outside the marks is translated; the same words inside the first part stay.
  expect(told()).toBe('打卡 · 3人 · 收藏 · 3 people');
});

test('what is no text keeps its form', () => {
  setCurrentLocale('en-US');
  const element = { type: 'Text' };
  expect(txNode(['剩', [2, '门'], element, null])).toEqual(['Remaining ', [2, ' courses'], element, null]);
  expect([txOptional(undefined), txOptional(element), txOptional('取消')]).toEqual([
    undefined,
    element,
    'Cancel',
  ]);
});

test('a choice is kept only while languages are offered', async () => {
  await changeLocale('en-US');
  // With the switch off, a wish for English is stored as Chinese.
  expect([getCurrentLocale(), await keyValue.get('appLocale')]).toEqual(['zh-CN', 'zh-CN']);
  // Loading clears the key, so it has to be awaited before the key is read.
  expect([await loadStoredLocale(), await keyValue.get('appLocale')]).toEqual(['zh-CN', null]);

  offered.LANGUAGE_SWITCH_ENABLED = true;
  expect(await loadStoredLocale()).toBe('zh-CN');
  await changeLocale('en-US');
  expect([getCurrentLocale(), await keyValue.get('appLocale')]).toEqual(['en-US', 'en-US']);
  expect(await loadStoredLocale()).toBe('en-US');
});

test.each([
  ['en_GB', 'en-US'],
  ['EN', 'en-US'],
  ['zh-TW', 'zh-CN'],
  ['fr-FR', 'zh-CN'],
  ['', 'zh-CN'],
  [undefined, 'zh-CN'],
])('the tag %s means %s', (tag, locale) => expect(normalizeLocale(tag)).toBe(locale));
