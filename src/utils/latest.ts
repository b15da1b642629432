import { useCallback, useEffect, useRef, useState } from 'react';

/** One load at a time: a new one, or the end of its owner, makes the one before count for nothing. */
export class LatestLoad {
  private running: AbortController | undefined;

  /** Hand the signal to the requests, and drop an answer whose signal is `aborted`. */
  start(): AbortSignal {
    this.running?.abort();
    this.running = new AbortController();
    return this.running.signal;
  }

  cancel(): void {
    this.running?.abort();
    this.running = undefined;
  }
}

/** The load guard of a screen or block. It starts anew when `subject` changes, as with another id or member. */
export function useLatestLoad(subject?: unknown): LatestLoad {
  const [load] = useState(() => new LatestLoad());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the subject ends the load
  useEffect(() => () => load.cancel(), [load, subject]);
  return load;
}

/** Runs a write once at a time: while it runs, `busy` is true and another call does nothing. */
export function useWrite<Args extends unknown[]>(
  write: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, busy: boolean] {
  const running = useRef(false);
  const latest = useRef(write);
  latest.current = write;
  const [busy, setBusy] = useState(false);
  const run = useCallback(async (...args: Args) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await latest.current(...args);
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);
  return [run, busy];
}
