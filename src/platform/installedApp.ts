/*
 * Describes the build on a phone; packages stays undefined on iOS and where Android lacks the
 * native module.
 */
import { NativeModules, Platform } from 'react-native';
import { device } from './device';
import type { InstalledApp } from './installedApp.types';

const android = Platform.OS === 'android';

export const installedApp: InstalledApp = {
  platform: android ? 'android' : 'ios',
  buildNumber: device.buildNumber,
  packages: android ? (NativeModules.TavikAppUpdate ?? undefined) : undefined,
};
