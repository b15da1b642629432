/*
 * Checks the manifest parser from one sound Android and one sound iOS manifest, each case changing
 * what it needs. A change replaces a whole top-level part, so the helpers release and delivery
 * rebuild theirs from the sound one with single fields altered. The table compares messages in
 * full, which also pins the order of the rules where a case breaks two.
 */
import { parseAppUpdateManifest, type UpdatePlatform } from './manifest';

const sha256 = 'a1'.repeat(32);
const android = {
  schemaVersion: 1,
  platform: 'android',
  channel: 'production',
  release: {
    releaseId: 'r-1.2_3',
    versionName: ' 2.0 ',
    buildNumber: 9,
    publishedAt: '2026-08-06T09:00:00+08:00',
  },
  policy: { minSupportedBuildNumber: 9 },
  delivery: {
    type: 'direct_apk',
    url: 'https://download.orvelle.example/app-release.apk',
    sizeBytes: 5,
    sha256,
  },
  description: [' 更快 ', '3 < 4'],
};
const storeUrl = 'https://apps.apple.com/cn/app/orvelle/id123';
const ios = {
  ...android,
  platform: 'ios',
  delivery: { type: 'app_store', url: `${storeUrl}?l=zh`, appStoreId: '123' },
};

/**
 * testing switches both the channel and the leave for plain HTTP, as the parser asks for both.
 */
const parse = (value: unknown, expectedPlatform: UpdatePlatform = 'android', testing = false) =>
  parseAppUpdateManifest(value, {
    expectedPlatform,
    expectedChannel: testing ? 'testing' : 'production',
    allowInsecureTestingUrl: testing,
  });

test('a sound manifest is kept without its blanks and without what is not known', () => {
  expect(parse({ ...android, more: 1 })).toEqual({
    ...android,
    release: { ...android.release, versionName: '2.0' },
    description: ['更快', '3 < 4'],
  });
  // The query stays in the address: a question mark may follow /id123.
  expect(parse(ios, 'ios').delivery).toEqual(ios.delivery);
});

const release = (more: object) => ({ release: { ...android.release, ...more } });
const delivery = (more: object) => ({ delivery: { ...android.delivery, ...more } });

// The first two cases break a second rule as well: the version is judged before the platform, and
// the platform before the release. A build number given as text is refused, not converted, and 2
// ** 53 is one above the largest safe integer. Sixty blanks before 2.0.0 make 65 characters, over
// the limit of 64, as the length is taken before trimming.
test.each<[string, object]>([
  ['不支持的 schemaVersion', { schemaVersion: '1', platform: 'ios' }],
  ['platform 与当前平台不匹配', { platform: 'ios', release: null }],
  ['release 必须是对象', { release: [] }],
  ['release.releaseId 格式无效', release({ releaseId: '-1' })],
  ['release.buildNumber 必须是正安全整数', release({ buildNumber: '9' })],
  ['release.buildNumber 必须是正安全整数', release({ buildNumber: 2 ** 53 })],
  ['policy.minSupportedBuildNumber 不能大于最新构建号', { policy: { minSupportedBuildNumber: 10 } }],
  ['Android delivery.type 必须是 direct_apk', delivery({ type: 'app_store' })],
  ['delivery.url 不是有效 URL', delivery({ url: 'https://me@download.orvelle.example/app-release.apk' })],
  ['delivery.url 不是有效 URL', delivery({ url: 'https://download.orvelle.example/app release.apk' })],
  ['delivery.url 协议不受支持', delivery({ url: 'file://download.orvelle.example/app-release.apk' })],
  ['delivery.url 必须使用 HTTPS', delivery({ url: 'http://download.orvelle.example/app-release.apk' })],
  ['Android 正式 APK 地址不受信任', delivery({ url: `${android.delivery.url}?v=2` })],
  ['delivery.sha256 格式无效', delivery({ sha256: sha256.toUpperCase() })],
  ['delivery.sizeBytes 必须是正安全整数', delivery({ sizeBytes: 0 })],
  ['release.versionName 格式无效', release({ versionName: `${' '.repeat(60)}2.0.0` })],
  ['release.publishedAt 必须是带时区的 ISO 8601 时间', release({ publishedAt: '2026-08-06T09:00:00+0800' })],
  ['description 必须包含 1 到 20 条说明', { description: Array(21).fill('x') }],
  ['description[1] 格式无效', { description: ['x', ' '] }],
  ['description 不允许包含 HTML', { description: ['a <b> c'] }],
])('%s', (message, change) => {
  expect(() => parse({ ...android, ...change })).toThrow(
    expect.objectContaining({ name: 'AppUpdateManifestError', message }),
  );
});

// The first host merely begins with the App Store's name, and the second address names id1234
// where the manifest says 123.
test.each([
  ['iOS 正式 App Store 地址不受信任', 'https://apps.apple.com.example/app/id123'],
  ['App Store 地址与 appStoreId 不匹配', `${storeUrl}4`],
])('%s', (message, url) => {
  expect(() => parse({ ...ios, delivery: { ...ios.delivery, url } }, 'ios')).toThrow(message);
});

test('plain HTTP only for testing, and only to this machine', () => {
  const testing = (url: string) =>
    parse({ ...android, channel: 'testing', ...delivery({ url }) }, 'android', true);
  expect(testing('http://10.0.2.2:8080/a.apk').delivery.url).toBe('http://10.0.2.2:8080/a.apk');
  expect(() => testing('http://10.0.2.20/a.apk')).toThrow('delivery.url 测试地址不受信任');
});
