/*
 * Turns the settings into the constants that the rest of the app imports, once, when this module
 * loads. Text settings pass through `setting`, which gives undefined for an absent one and an
 * empty string for a blank one, so the operator behind each decides what a blank means.
 */
import AppIcon from '@/assets/image/logo.png';
import { device } from '@/platform/device';
import { colors } from './colors';
import { baseAddress, flag, rate, setting } from './settings';

/**
 * With `||` a blank setting also falls back to the default; `??` below keeps the blank. Trailing
 * slashes are already cut, so paths can be added with their own.
 */
export const API_SERVER = baseAddress('API_SERVER') || 'https://api.orvelle.example/v3';
export const apiUrl = API_SERVER;
export const env = { apiHost: API_SERVER };

export const agreementUrl = setting('AGREEMENT_URL') || 'https://www.orvelle.example/agreement';
export const privacyUrl = setting('PRIVACY_URL') || 'https://www.orvelle.example/privacy';
export const appointmentStoreId = setting('APPOINTMENT_STORE_ID') ?? '';

/** The customer services' WeChat names, for online courses and for the studios. */
export const onlineServiceWechatId = setting('ONLINE_SERVICE_WECHAT_ID') ?? '';
export const studioServiceWechatId = setting('STUDIO_SERVICE_WECHAT_ID') ?? '';

export const AppVersion = device.version;
export const AppBuildNumber = device.buildNumber;
export const AppPlatform = device.platform;
export const AppTitle = 'Orvelle';
export { AppIcon };

export const mock = false;
export const microblogTagVisible = false;

export const AppShare = {
  orderRewardMiniCover: setting('ORDER_REWARD_COVER_URL') ?? '',
  orderRewardMiniTitle: '',
  orderRewardMiniDescription: '',
};

/** Hosts of the image storage, which gives resized copies. */
export const resizableImageHosts: ReadonlySet<string> = new Set(
  (setting('RESIZABLE_IMAGE_HOSTS') ?? '').toLowerCase().split(/[\s,]+/),
);

/**
 * Spread into the crash client's options as it stands, so each key must be one the client knows.
 * Without a `dsn` crash reports stay off. Rates are held within 0 to 1, and one that is no number
 * takes the fallback given here.
 */
export const sentryConfig = {
  dsn: setting('SENTRY_DSN'),
  environment: setting('SENTRY_ENVIRONMENT') ?? 'production',
  release: setting('SENTRY_RELEASE') || `com.tavik@${AppVersion}+${AppBuildNumber}`,
  dist: AppBuildNumber,
  tracesSampleRate: rate(setting('SENTRY_TRACES_SAMPLE_RATE'), 0.1),
  profilesSampleRate: rate(setting('SENTRY_PROFILES_SAMPLE_RATE'), 0),
  debug: flag(setting('SENTRY_DEBUG')),
};

export const amapConfig = {
  ios: setting('AMAP_IOS_KEY') ?? '',
  android: setting('AMAP_ANDROID_KEY') ?? '',
  web: setting('AMAP_WEB_KEY') ?? '',
};

export const primaryBackgroundColor = colors.nightPage;
export const subBackgroundColor = colors.nightRaised;
export const cardBackgroundColor = colors.nightCard;
