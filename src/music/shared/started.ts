import { useSyncExternalStore } from 'react';

let started = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function tellMusicStarted(): void {
  started = true;
  for (const listener of [...listeners]) listener();
}

/** Whether music has played since the start: before, nothing of the player needs to be loaded. */
export const useMusicStarted = () => useSyncExternalStore(subscribe, () => started);
