interface Limits {
  signal?: AbortSignal;
  connectTimeout?: number;
  readTimeout?: number;
}

/** So much later than it was due, a timer shows that the phone had put the app to sleep, in milliseconds. */
const SLEPT = 3000;

/** A signal that also fires when nothing has come for too long: call `heard` for each sign of life, `end` at last. */
export function stallSignal({ signal, connectTimeout = 15_000, readTimeout = 60_000 }: Limits) {
  const stalled = new AbortController();
  const stop = () => stalled.abort();
  let timer: ReturnType<typeof setTimeout> | undefined;
  function wait(time: number) {
    const due = Date.now() + time;
    clearTimeout(timer);
    // What came meanwhile is told only now that the app is awake.
    timer = setTimeout(() => (Date.now() > due + SLEPT ? wait(time) : stop()), time);
  }
  wait(connectTimeout);
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  return {
    signal: stalled.signal,
    heard: () => wait(readTimeout),
    end() {
      clearTimeout(timer);
      signal?.removeEventListener('abort', stop);
    },
  };
}
