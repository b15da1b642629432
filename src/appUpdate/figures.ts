import type { AppUpdateManifest } from './manifest';
import type { VisibleUpdate } from './state';

/** The size of a package: "9.5 MB", without the decimal from 10 MB; empty where there is none. */
export function formatBytes(delivery: AppUpdateManifest['delivery']): string {
  const size = delivery.type === 'direct_apk' ? delivery.sizeBytes / 1_048_576 : 0;
  return Number.isFinite(size) && size > 0 ? `${size.toFixed(size >= 10 ? 0 : 1)} MB` : '';
}

/** How far the download is, 0 to 100. */
export function percentage(state: VisibleUpdate): number {
  if (state.type !== 'DOWNLOADING' || !(state.totalBytes > 0)) return 0;
  return Math.min(100, Math.max(0, (state.bytesDownloaded * 100) / state.totalBytes));
}
