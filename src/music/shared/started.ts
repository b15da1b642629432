import { useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/listeners';

let started = false;
const listeners = new Listeners();

export function tellMusicStarted(): void {
  started = true;
  listeners.tell();
}

/** Whether music has played since the start: before, nothing of the player needs to be loaded. */
export const useMusicStarted = () => useSyncExternalStore(listeners.subscribe, () => started);
