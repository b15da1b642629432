import { useEffect } from 'react';
import { reachability } from '@/platform/reachability';
import { useLatest } from '@/utils/latest';

/** While `waiting`, calls back once a connection that was lost is there again. */
export function useReconnect(waiting: boolean, onReconnect: () => unknown): void {
  const latest = useLatest(onReconnect);
  useEffect(() => {
    if (!waiting) return;
    let lost = false;
    return reachability.subscribe(({ connected }) => {
      if (connected && lost) latest.current();
      lost = connected === false;
    });
  }, [waiting, latest]);
}
