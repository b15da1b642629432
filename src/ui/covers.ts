import { useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/listeners';

/** What lies over the screens, the last one on top. */
const open: string[] = [];
const listeners = new Listeners();

export const useTop = () => useSyncExternalStore(listeners.subscribe, () => open.at(-1));

/** Returns what takes it away again. */
export function cover(id: string): () => void {
  open.push(id);
  listeners.tell();
  return () => {
    open.splice(open.indexOf(id), 1);
    listeners.tell();
  };
}
