import * as Application from 'expo-application';
import { getBatteryLevelAsync } from 'expo-battery';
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
  batteryLevel: getBatteryLevelAsync,
  timeZone: getCalendars()[0]?.timeZone ?? 'UTC',
  locale: getLocales()[0]?.languageTag ?? '',
  tellLanguage: () => undefined,
};
