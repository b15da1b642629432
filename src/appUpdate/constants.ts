/*
 * Fixes the schema version and the addresses that the update code relies on; where the setting for
 * the manifests or the APK is empty, the address written here is used.
 */
import { baseAddress, setting } from '@/config/settings';

export const APP_UPDATE_SCHEMA_VERSION = 1;

/** Where the studio publishes a manifest for each platform. */
export const OFFICIAL_APP_UPDATE_BASE_URL =
  baseAddress('OFFICIAL_APP_UPDATE_BASE_URL') || 'https://download.orvelle.example/app-updates/v1/production';

export const OFFICIAL_ANDROID_APK_URL =
  setting('OFFICIAL_ANDROID_APK_URL') || 'https://download.orvelle.example/app-release.apk';

export const APP_STORE_PREFIX = 'https://apps.apple.com/';
