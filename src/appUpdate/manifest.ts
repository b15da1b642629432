/*
 * Turns an unknown JSON value into a typed manifest or throws an AppUpdateManifestError. Small
 * helpers each check one kind of value and name its path in the message; the main function goes
 * from version, platform and channel through release, policy and delivery to the texts. The result
 * is built anew from checked values, so unknown fields do not get through. What a delivery may
 * look like depends on the platform and channel that the caller expects, not on what the manifest
 * claims.
 */
import { APP_STORE_PREFIX, APP_UPDATE_SCHEMA_VERSION, OFFICIAL_ANDROID_APK_URL } from './constants';

export type UpdatePlatform = 'android' | 'ios';
export type UpdateChannel = 'production' | 'testing';

export interface PackageDelivery {
  type: 'direct_apk';
  url: string;
  sizeBytes: number;
  sha256: string;
}

export interface StoreDelivery {
  type: 'app_store';
  url: string;
  appStoreId: string;
}

/** The newest build, the oldest that may still be used, and how the newest is delivered. */
export interface AppUpdateManifest {
  schemaVersion: number;
  platform: UpdatePlatform;
  channel: UpdateChannel;
  release: { releaseId: string; versionName: string; buildNumber: number; publishedAt: string };
  policy: { minSupportedBuildNumber: number };
  delivery: PackageDelivery | StoreDelivery;
  description: string[];
}

export interface ManifestOptions {
  expectedPlatform: UpdatePlatform;
  expectedChannel: UpdateChannel;
  allowInsecureTestingUrl: boolean;
}

export class AppUpdateManifestError extends Error {
  override name = 'AppUpdateManifestError';
}

/**
 * The assertion signature lets the compiler narrow the tested value afterwards, so callers can
 * return it without a cast.
 */
function demand(holds: unknown, message: string): asserts holds {
  if (!holds) throw new AppUpdateManifestError(message);
}

function requireRecord(value: unknown, path: string): Record<string, unknown> {
  // typeof gives object for null and for arrays too, so both have to be ruled out separately.
  demand(typeof value === 'object' && value && !Array.isArray(value), `${path} 必须是对象`);
  return Object.fromEntries(Object.entries(value));
}

function requireString(value: unknown, path: string, longest: number): string {
  // The length is taken before trimming, and the text is returned untrimmed: blanks at the ends
  // count towards the limit, and callers that want them gone trim it themselves.
  demand(typeof value === 'string' && value.trim() && value.length <= longest, `${path} 格式无效`);
  return value;
}

/**
 * Converts nothing: the text '9' fails, and so do 0, 12.5 and 2 ** 53, which is past the safe
 * range.
 */
export const isPositiveSafeInteger = (value: unknown): value is number =>
  Number.isSafeInteger(value) && Number(value) > 0;

function requirePositiveSafeInteger(value: unknown, path: string): number {
  demand(isPositiveSafeInteger(value), `${path} 必须是正安全整数`);
  return value;
}

// The loopback names, and the address under which an emulator reaches the computer that it runs on.
const LOCAL_HOSTS = ['localhost', '127.0.0.1', '10.0.2.2'];

function parseUrl(value: unknown, insecureAllowed: boolean): string {
  const url = requireString(value, 'delivery.url', 2048);
  // An authority containing @ does not match, so an address with a user name leaves scheme empty
  // and fails the next rule. The scheme may be in capitals, hence the lower-casing further down.
  const [, scheme = '', authority = ''] = /^([a-z][a-z\d+.-]*):\/\/([^/?#@]+)(?:[/?#]|$)/i.exec(url) ?? [];
  demand(scheme && !/[\0- \x7f]/.test(url), 'delivery.url 不是有效 URL');
  demand(/^https?$/i.test(scheme), 'delivery.url 协议不受支持');
  if (scheme.toLowerCase() === 'http') {
    demand(insecureAllowed, 'delivery.url 必须使用 HTTPS');
    const [host = ''] = authority.toLowerCase().split(':');
    demand(LOCAL_HOSTS.includes(host), 'delivery.url 测试地址不受信任');
  }
  return url;
}

function parseAndroidDelivery(delivery: Record<string, unknown>, options: ManifestOptions): PackageDelivery {
  const { expectedChannel, allowInsecureTestingUrl } = options;
  const url = parseUrl(delivery.url, expectedChannel === 'testing' && allowInsecureTestingUrl);
  // In production the address must equal the official one to the letter; even an added ?v=2 fails.
  // In testing, any address that parseUrl lets through will do.
  const official = expectedChannel !== 'production' || url === OFFICIAL_ANDROID_APK_URL;
  demand(official, 'Android 正式 APK 地址不受信任');
  const sha256 = requireString(delivery.sha256, 'delivery.sha256', 64);
  demand(/^[\da-f]{64}$/.test(sha256), 'delivery.sha256 格式无效');
  const sizeBytes = requirePositiveSafeInteger(delivery.sizeBytes, 'delivery.sizeBytes');
  return { type: 'direct_apk', url, sizeBytes, sha256 };
}

function parseAppStoreDelivery(delivery: Record<string, unknown>, options: ManifestOptions): StoreDelivery {
  const { expectedChannel, allowInsecureTestingUrl } = options;
  const url = parseUrl(delivery.url, expectedChannel === 'testing' && allowInsecureTestingUrl);
  const appStoreId = requireString(delivery.appStoreId, 'delivery.appStoreId', 32);
  // Must come before the pattern below, which is built from this id: digits have no special
  // meaning there.
  demand(/^\d+$/.test(appStoreId), 'delivery.appStoreId 必须是纯数字');
  if (expectedChannel === 'production') {
    demand(url.startsWith(APP_STORE_PREFIX), 'iOS 正式 App Store 地址不受信任');
    // The id must end where the number ends: for 123, /id123?l=zh passes and /id1234 does not.
    const named = new RegExp(`/id${appStoreId}(?:[/?#]|$)`).test(url);
    demand(named, 'App Store 地址与 appStoreId 不匹配');
  }
  return { type: 'app_store', url, appStoreId };
}

function parsePublishedAt(value: unknown): string {
  const publishedAt = requireString(value, 'release.publishedAt', 64);
  // The offset needs its colon: +08:00 passes, +0800 does not. The text is returned as given, not
  // converted to UTC.
  const zoned = /(Z|[+-]\d\d:\d\d)$/.test(publishedAt) && Number.isFinite(Date.parse(publishedAt));
  demand(zoned, 'release.publishedAt 必须是带时区的 ISO 8601 时间');
  return publishedAt;
}

function parseDescription(value: unknown): string[] {
  const listed = Array.isArray(value) && value.length >= 1 && value.length <= 20;
  demand(listed, 'description 必须包含 1 到 20 条说明');
  return value.map((entry: unknown, index) => {
    const note = requireString(entry, `description[${index}]`, 500).trim();
    // Only an opening bracket with a later closing one counts as markup, so 3 < 4 passes.
    demand(!/<[^>]*>/.test(note), 'description 不允许包含 HTML');
    return note;
  });
}

/** Checks a manifest and keeps what is known of it. The first rule broken decides the message. */
export function parseAppUpdateManifest(value: unknown, options: ManifestOptions): AppUpdateManifest {
  const { expectedPlatform, expectedChannel } = options;
  const manifest = requireRecord(value, 'manifest');
  demand(manifest.schemaVersion === APP_UPDATE_SCHEMA_VERSION, '不支持的 schemaVersion');
  demand(manifest.platform === expectedPlatform, 'platform 与当前平台不匹配');
  demand(manifest.channel === expectedChannel, 'channel 与当前渠道不匹配');

  const release = requireRecord(manifest.release, 'release');
  const releaseId = requireString(release.releaseId, 'release.releaseId', 128);
  demand(/^[a-z\d][\w.-]*$/i.test(releaseId), 'release.releaseId 格式无效');
  const buildNumber = requirePositiveSafeInteger(release.buildNumber, 'release.buildNumber');

  const policy = requireRecord(manifest.policy, 'policy');
  const oldest = requirePositiveSafeInteger(policy.minSupportedBuildNumber, 'policy.minSupportedBuildNumber');
  // Equal is allowed, such as 9 and 9: then every older build must update.
  demand(oldest <= buildNumber, 'policy.minSupportedBuildNumber 不能大于最新构建号');

  const raw = requireRecord(manifest.delivery, 'delivery');
  const android = expectedPlatform === 'android';
  const type = android ? 'direct_apk' : 'app_store';
  demand(raw.type === type, `${android ? 'Android' : 'iOS'} delivery.type 必须是 ${type}`);
  const delivery = android ? parseAndroidDelivery(raw, options) : parseAppStoreDelivery(raw, options);

  const versionName = requireString(release.versionName, 'release.versionName', 64).trim();
  const publishedAt = parsePublishedAt(release.publishedAt);
  return {
    schemaVersion: APP_UPDATE_SCHEMA_VERSION,
    platform: expectedPlatform,
    channel: expectedChannel,
    release: { releaseId, versionName, buildNumber, publishedAt },
    policy: { minSupportedBuildNumber: oldest },
    delivery,
    description: parseDescription(manifest.description),
  };
}
