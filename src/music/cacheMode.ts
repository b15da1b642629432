/*
 * Keeps each member's choice of networks for automatic saving in the key-value store, and tells
 * subscribers when one is written.
 */
import { keyValue } from '@/platform/keyValue';
import { Listeners } from '@/utils/listeners';
import { memberKeys } from '@/utils/memberStorage';

/** On which networks what plays is saved by itself. */
export type MusicCacheMode = 'all' | 'wifi' | 'off';

const listeners = new Listeners();

export const musicCacheSettings = {
  async read(userId: number): Promise<MusicCacheMode> {
    const stored = await keyValue.get(memberKeys.musicCacheMode(userId));
    // A missing or unknown value counts as 'all'.
    return stored === 'wifi' || stored === 'off' ? stored : 'all';
  },
  async write(userId: number, mode: MusicCacheMode): Promise<void> {
    await keyValue.set(memberKeys.musicCacheMode(userId), mode);
    // Told only after the write, so a subscriber that reads again finds the new mode.
    listeners.tell();
  },
  subscribe: listeners.subscribe,
};
