import { useEffect, useRef } from 'react';
import { reachability } from '@/platform/reachability';

/** While `waiting`, calls back once a connection that was lost is there again. */
export function useReconnect(waiting: boolean, onReconnect: () => void): void {
  const latest = useRef(onReconnect);
  latest.current = onReconnect;
  useEffect(() => {
    if (!waiting) return;
    let lost = false;
    return reachability.subscribe(({ connected }) => {
      if (connected && lost) latest.current();
      lost = connected === false;
    });
  }, [waiting]);
}
