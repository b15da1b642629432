import { keyValue } from '@/platform/keyValue';
import { Listeners } from '@/utils/listeners';

/** On which networks what plays is saved by itself. */
export type MusicCacheMode = 'all' | 'wifi' | 'off';

const storeKey = (userId: number) => `music-cache-mode-v1:${userId}`;
const listeners = new Listeners();

export const musicCacheSettings = {
  async read(userId: number): Promise<MusicCacheMode> {
    const stored = await keyValue.get(storeKey(userId));
    return stored === 'wifi' || stored === 'off' ? stored : 'all';
  },
  async write(userId: number, mode: MusicCacheMode): Promise<void> {
    await keyValue.set(storeKey(userId), mode);
    listeners.tell();
  },
  subscribe: listeners.subscribe,
};
