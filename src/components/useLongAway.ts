import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { useLatest } from '@/utils/latest';

const LONG_MS = 60_000;

/** Calls back when the member opens the app again after a while: what it shows may be of yesterday. */
export function useLongAway(onBack: () => unknown, off = false): void {
  const latest = useLatest(onBack);
  useEffect(() => {
    if (off) return;
    let left: number | undefined;
    return appState.subscribe(active => {
      if (!active) left = left ?? Date.now();
      else {
        if (left !== undefined && Date.now() - left > LONG_MS) latest.current();
        left = undefined;
      }
    });
  }, [off, latest]);
}
