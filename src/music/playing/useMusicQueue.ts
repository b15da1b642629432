import { useSyncExternalStore } from 'react';
import { readMusicQueue, subscribeMusicQueue } from '../playback';

/** The tracks that play one after another, all that the member chose. */
export const useMusicQueue = () => useSyncExternalStore(subscribeMusicQueue, readMusicQueue);
