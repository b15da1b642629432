/*
 * Builds the network state afresh from the navigator for each report.
 */
import type { NetworkState, Reachability } from './reachability.types';

declare global {
  interface Navigator {
    /** Not in every browser. */
    connection?: { type?: string; saveData?: boolean };
  }
}

/**
 * Where the browser tells nothing of the connection, being online is enough to count as unmetered.
 */
const read = (): NetworkState => ({
  connected: navigator.onLine,
  internetReachable: navigator.onLine,
  type: navigator.connection?.type ?? 'unknown',
  unmetered:
    navigator.onLine && navigator.connection?.type !== 'cellular' && navigator.connection?.saveData !== true,
});

export const reachability: Reachability = {
  subscribe(listener) {
    const tell = () => listener(read());
    // Deferred, so the subscriber holds the remover before the first report; removing at once
    // cancels it.
    const first = setTimeout(tell, 0);
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      clearTimeout(first);
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
  fetch: async () => read(),
};
