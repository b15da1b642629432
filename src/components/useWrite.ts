import { useCallback, useRef, useState } from 'react';
import { useLatest } from '@/utils/latest';

/** Runs a write once at a time: while it runs, `busy` is true and another call does nothing. */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, busy: boolean] {
  const running = useRef(false);
  const latest = useLatest(write);
  const [busy, setBusy] = useState(false);
  const run = useCallback(
    async (...args: Args) => {
      if (running.current) return;
      running.current = true;
      setBusy(true);
      try {
        await latest.current(...args);
      } finally {
        running.current = false;
        setBusy(false);
      }
    },
    [latest],
  );
  return [run, busy];
}
