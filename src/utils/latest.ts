import { type RefObject, useEffect, useInsertionEffect, useRef, useState } from 'react';

/** The value of the last draw, for what runs after it. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}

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
