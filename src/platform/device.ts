/*
 * Gathers what the app can tell of the phone and of its own build. Most values are read once, when
 * the module loads, so a later change of time zone or language doesn't show in them; the battery
 * is asked at each call. `deviceId` names a model or design, so phones of one kind share it.
 */
import { requireOptionalNativeModule } from 'expo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { DeviceInfo } from './device.types';

export const device: DeviceInfo = {
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  platform: Platform.OS,
  systemName: Device.osName ?? Platform.OS,
  systemVersion: Device.osVersion ?? '',
  model: Device.modelName ?? '',
  manufacturer: Device.manufacturer ?? '',
  brand: Device.brand ?? '',
  deviceId: Device.modelId ?? Device.designName ?? '',
  name: async () => Device.deviceName ?? '',
  // Builds without that module get today's bundle over the air, and its package ends the app there.
  batteryLevel: async () =>
    requireOptionalNativeModule('ExpoBattery') ? (await import('expo-battery')).getBatteryLevelAsync() : -1,
  timeZone: getCalendars()[0]?.timeZone ?? 'UTC',
  locale: getLocales()[0]?.languageTag ?? '',
  tellLanguage: () => undefined,
};
