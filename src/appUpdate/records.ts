import { readStored } from '@/utils/changeStored';
import { storage } from '@/utils/storage';
import type { UpdatePlatform } from './manifest';

export interface OptionalUpdateDismissal {
  buildNumber: number;
  /** Milliseconds since 1970. */
  dismissedAt: number;
}

/** Ties a download of the system to the release that it belongs to. */
export interface AppUpdateDownloadRecord {
  downloadId: string;
  releaseId: string;
  buildNumber: number;
  required: boolean;
}

const keyOf = (platform: UpdatePlatform, name: string) => `app-update:v1:${platform}:${name}`;

const kept = <Value>(name: string) => ({
  read: async (platform: UpdatePlatform) => (await readStored(keyOf(platform, name))) as Value | null,
  write: (platform: UpdatePlatform, value: Value | null) =>
    value === null ? storage.remove(keyOf(platform, name)) : storage.set(keyOf(platform, name), value),
});

/** A required update, so that it holds without a network too. It may stem from another build: parse it again. */
export const keptRequiredManifest = kept<unknown>('required-manifest');
export const keptDismissal = kept<OptionalUpdateDismissal>('optional-dismissal');
export const keptDownload = kept<AppUpdateDownloadRecord>('download');
