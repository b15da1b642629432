import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const watchers = new Set<() => void>();

/** Tells all watchers when a minute begins, and when the member comes back to the app: its timers rest meanwhile. */
function run(): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    // An offer lasts through the very second that ends it.
    timer = setTimeout(tick, MINUTE - ((Date.now() - SECOND) % MINUTE));
  };
  function tick() {
    clearTimeout(timer);
    wait();
    for (const watcher of [...watchers]) watcher();
  }
  wait();
  const leave = appState.subscribe(active => active && tick());
  return () => {
    clearTimeout(timer);
    leave();
  };
}

let stop = () => {};

function watch(watcher: () => void): () => void {
  if (watchers.size === 0) stop = run();
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
    if (watchers.size === 0) stop();
  };
}

/**
 * What the time, in milliseconds, means for a component: it is drawn again once `tell` tells something else, so ask for
 * no more than it shows.
 */
export function useTime<Told extends string | number | boolean | null | undefined>(
  tell: (now: number) => Told,
): Told {
  const read = () => tell(Date.now());
  return useSyncExternalStore(watch, read, read);
}

/** The minute that has begun, for what shows many things that hang on the time. */
export const useMinute = (): number => useTime(now => now - (now % MINUTE));
