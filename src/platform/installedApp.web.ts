import { parseRecord } from '@/config/settings';
import type { InstalledApp } from './installedApp.types';
import { playedPackages } from './playedPackages';

// To try updates without a phone: {"platform": "android", "buildNumber": "100"} in the browser's storage.
const { platform, buildNumber } = parseRecord(localStorage.getItem('playedPhone') ?? '');

export const installedApp: InstalledApp = {
  platform: platform === 'android' || platform === 'ios' ? platform : undefined,
  buildNumber: String(buildNumber ?? ''),
  packages: platform === 'android' ? playedPackages : undefined,
};
