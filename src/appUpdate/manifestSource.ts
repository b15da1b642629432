/*
 * Fetches the manifest of this platform and hands it to the parser, with the options taken from
 * the same configuration. It works on raw text, so that status and length are judged before
 * anything is parsed. With no known platform, updates are off and no request is made.
 */
import axios from 'axios';
import { installedApp } from '@/platform/installedApp';
import { OFFICIAL_APP_UPDATE_BASE_URL } from './constants';
import {
  type AppUpdateManifest,
  type ManifestOptions,
  parseAppUpdateManifest,
  type UpdateChannel,
  type UpdatePlatform,
} from './manifest';

export interface AppUpdateRuntimeConfig {
  enabled: boolean;
  platform: UpdatePlatform;
  channel: UpdateChannel;
  baseUrl: string;
  allowInsecureTestingUrl: boolean;
}

const TIME_LIMIT = 5000;
const LONGEST = 65_536;

/**
 * When the platform is undefined, ios only fills the field: enabled is then false, and the fetch
 * returns before using it.
 */
export const getAppUpdateRuntimeConfig = (): AppUpdateRuntimeConfig => ({
  enabled: installedApp.platform !== undefined,
  platform: installedApp.platform ?? 'ios',
  channel: 'production',
  baseUrl: OFFICIAL_APP_UPDATE_BASE_URL,
  allowInsecureTestingUrl: false,
});

export const manifestOptions = (config: AppUpdateRuntimeConfig): ManifestOptions => ({
  expectedPlatform: config.platform,
  expectedChannel: config.channel,
  allowInsecureTestingUrl: config.allowInsecureTestingUrl,
});

/** A new address each time, so that no cache answers. */
export const buildAppUpdateManifestUrl = (config: AppUpdateRuntimeConfig, time = Date.now()) =>
  `${config.baseUrl}/${config.platform}.json?_=${time}`;

/** The published manifest; nothing where updates are off. Every failure rejects. */
export async function fetchAppUpdateManifest(
  config = getAppUpdateRuntimeConfig(),
): Promise<AppUpdateManifest | undefined> {
  if (!config.enabled) return undefined;
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
  try {
    const { status, data } = await axios.get<string>(buildAppUpdateManifestUrl(config), {
      signal: limit.signal,
      headers: { Accept: 'application/json', 'Cache-Control': 'no-cache', Pragma: 'no-cache' },
      responseType: 'text',
      // Keeps axios from parsing JSON itself, so that data stays a string with a length.
      transformResponse: text => text,
      validateStatus: null,
    });
    // Reached for error statuses too, because validateStatus is null; a 503 gives
    // manifest_http_503.
    if (status < 200 || status > 299) throw new Error(`manifest_http_${status}`);
    // Counted in UTF-16 units, not bytes, and after the whole body has arrived.
    if (!data || data.length > LONGEST) throw new Error('manifest_size_invalid');
    return parseAppUpdateManifest(JSON.parse(data), manifestOptions(config));
  } finally {
    clearTimeout(timer);
  }
}
