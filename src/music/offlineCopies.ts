import { files } from '@/platform/files';
import { musicOffline } from './musicOffline';
import type { MusicOfflineEntry } from './offlineFiles';

interface OfflineCopy extends MusicOfflineEntry {
  /** What the player takes. */
  playUrl: string;
}

/** The tracks that a member can play without a network. */
export const offlineCopies = {
  async available(account: number, trackId?: string): Promise<OfflineCopy[]> {
    const entries = await musicOffline(account).available(trackId);
    return Promise.all(
      entries.map(async entry => ({ ...entry, playUrl: await files.addressOf(entry.path) })),
    );
  },
};
