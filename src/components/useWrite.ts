import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useRef, useState } from 'react';
import { useLatest } from '@/utils/latest';
import { watchWrite } from './useLateWrite';

/** Runs a write once at a time: while it runs, `busy` is true and another call does nothing. */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, busy: boolean] {
  const running = useRef(false);
  const latest = useLatest(write);
  const navigation = useContext(NavigationContext);
  const [busy, setBusy] = useState(false);
  const run = useCallback(
    async (...args: Args) => {
      if (running.current) return;
      running.current = true;
      setBusy(true);
      const end = watchWrite(navigation);
      const written = async () => latest.current(...args);
      await written().finally(() => {
        running.current = false;
        setBusy(false);
        end();
      });
    },
    [latest, navigation],
  );
  return [run, busy];
}

/** The same for the records of a list: each has one write at a time, by its id. */
export function useWriteEach<Args extends unknown[]>(
  write: (id: number, ...args: Args) => Promise<unknown>,
): (id: number, ...args: Args) => Promise<void> {
  const running = useRef(new Set<number>());
  const latest = useLatest(write);
  const navigation = useContext(NavigationContext);
  return useCallback(
    async (id, ...args) => {
      if (running.current.has(id)) return;
      running.current.add(id);
      const end = watchWrite(navigation);
      const written = async () => latest.current(id, ...args);
      await written().finally(() => {
        running.current.delete(id);
        end();
      });
    },
    [latest, navigation],
  );
}
