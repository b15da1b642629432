/*
 * Answers what can be asked about the device from the browser page itself, and leaves the facts it
 * does not look up as empty strings.
 */
import { getBatteryLevelAsync } from 'expo-battery';
import app from '../../app.json';
import type { DeviceInfo } from './device.types';

const browser = /(Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent);

export const device: DeviceInfo = {
  version: app.expo.version,
  buildNumber: app.expo.ios.buildNumber,
  bundleId: app.expo.ios.bundleIdentifier,
  platform: 'web',
  systemName: 'web',
  systemVersion: browser?.[2] ?? '',
  model: browser?.[1] ?? '',
  manufacturer: '',
  brand: '',
  deviceId: '',
  name: async () => '',
  batteryLevel: getBatteryLevelAsync,
  timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  locale: navigator.language,
  tellLanguage(tag) {
    document.documentElement.lang = tag;
  },
};
