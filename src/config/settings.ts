/**
 * Gathers the settings of the build and gives them out by name as cleaned text. Values written out
 * for the build are overlaid by a JSON record from one further variable, and the result is fixed
 * when the module loads. `setting` reads from it through `normalise`; `rate` and `flag` then turn
 * such a text into a number or a boolean.
 */
type Settings = Record<string, unknown>;

const QUOTES = '`"\'';

/** A setting as text: trimmed, without one pair of surrounding quotes; anything that is not text is absent. */
export function normalise(value: unknown): string | undefined {
  if (typeof value !== 'string') return undefined;
  const text = value.trim();
  const quote = text.charAt(0);
  // The length check keeps a single quote mark from counting as both ends, and an empty text from
  // counting as quoted, since `includes('')` is true.
  const quoted = text.length > 1 && QUOTES.includes(quote) && text.endsWith(quote);
  // Only the outer pair goes: `'x'` within backquotes keeps its own quotes.
  return quoted ? text.slice(1, -1).trim() : text;
}

/**
 * Never throws: blank, broken or non-object JSON gives an empty record, so the build's own values
 * stand.
 */
export function parseRecord(text: string | undefined): Settings {
  if (!text?.trim()) return {};
  try {
    const record: unknown = JSON.parse(text);
    // `typeof null` is 'object' too, hence the second check.
    return typeof record === 'object' && record !== null ? (record as Settings) : {};
  } catch {
    return {};
  }
}

/** A number kept within 0 to 1. */
export function rate(text: string | undefined, fallback: number): number {
  // `Number('')` would be 0, so an empty text is made NaN to reach the fallback.
  const value = text ? Number(text) : Number.NaN;
  return Number.isFinite(value) ? Math.min(1, Math.max(0, value)) : fallback;
}

export const flag = (text: string | undefined) => /^(1|true|yes|on)$/i.test(text ?? '');

// The build replaces each of these with its value, so every name stands written out.
const build: Settings = {
  API_SERVER: process.env.EXPO_PUBLIC_API_SERVER,
  AGREEMENT_URL: process.env.EXPO_PUBLIC_AGREEMENT_URL,
  PRIVACY_URL: process.env.EXPO_PUBLIC_PRIVACY_URL,
  APPOINTMENT_STORE_ID: process.env.EXPO_PUBLIC_APPOINTMENT_STORE_ID,
  ONLINE_SERVICE_WECHAT_ID: process.env.EXPO_PUBLIC_ONLINE_SERVICE_WECHAT_ID,
  STUDIO_SERVICE_WECHAT_ID: process.env.EXPO_PUBLIC_STUDIO_SERVICE_WECHAT_ID,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  SENTRY_ENVIRONMENT: process.env.EXPO_PUBLIC_SENTRY_ENVIRONMENT,
  SENTRY_RELEASE: process.env.EXPO_PUBLIC_SENTRY_RELEASE,
  SENTRY_TRACES_SAMPLE_RATE: process.env.EXPO_PUBLIC_SENTRY_TRACES_SAMPLE_RATE,
  SENTRY_PROFILES_SAMPLE_RATE: process.env.EXPO_PUBLIC_SENTRY_PROFILES_SAMPLE_RATE,
  SENTRY_DEBUG: process.env.EXPO_PUBLIC_SENTRY_DEBUG,
  OFFICIAL_APP_UPDATE_BASE_URL: process.env.EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL,
  OFFICIAL_ANDROID_APK_URL: process.env.EXPO_PUBLIC_OFFICIAL_ANDROID_APK_URL,
  ORDER_REWARD_COVER_URL: process.env.EXPO_PUBLIC_ORDER_REWARD_COVER_URL,
  PLACEHOLDER_PHOTO_HOST: process.env.EXPO_PUBLIC_PLACEHOLDER_PHOTO_HOST,
  AVATAR_GENERATOR_HOST: process.env.EXPO_PUBLIC_AVATAR_GENERATOR_HOST,
  WECHAT_APP_ID: process.env.EXPO_PUBLIC_WECHAT_APP_ID,
  WECHAT_APP_SECRET: process.env.EXPO_PUBLIC_WECHAT_APP_SECRET,
  WECHAT_MINI_PROGRAM_ID: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM_ID,
  WECHAT_FALLBACK_URL: process.env.EXPO_PUBLIC_WECHAT_FALLBACK_URL,
  WECHAT_API: process.env.EXPO_PUBLIC_WECHAT_API,
  WECHAT_SANDBOX: process.env.EXPO_PUBLIC_WECHAT_SANDBOX,
  RESIZABLE_IMAGE_HOSTS: process.env.EXPO_PUBLIC_RESIZABLE_IMAGE_HOSTS,
  AMAP_IOS_KEY: process.env.EXPO_PUBLIC_AMAP_IOS_KEY,
  AMAP_ANDROID_KEY: process.env.EXPO_PUBLIC_AMAP_ANDROID_KEY,
  AMAP_WEB_KEY: process.env.EXPO_PUBLIC_AMAP_WEB_KEY,
};

/**
 * Later keys win, so the record overrides the build. Its values must be strings: a number or null
 * there hides the build's value and then reads as absent.
 */
const merged: Settings = { ...build, ...parseRecord(process.env.EXPO_PUBLIC_APP_ENV) };

export const setting = (key: string) => normalise(merged[key]);

/** An address that paths beginning with "/" are added to. */
export const baseAddress = (key: string) => setting(key)?.replace(/\/+$/, '');
