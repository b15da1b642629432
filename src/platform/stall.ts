interface Limits {
  signal?: AbortSignal;
  connectTimeout?: number;
  readTimeout?: number;
}

/** A signal that also fires when nothing has come for too long: call `heard` for each sign of life, `end` at last. */
export function stallSignal({ signal, connectTimeout = 15_000, readTimeout = 60_000 }: Limits) {
  const stalled = new AbortController();
  const stop = () => stalled.abort();
  let timer = setTimeout(stop, connectTimeout);
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  return {
    signal: stalled.signal,
    heard() {
      clearTimeout(timer);
      timer = setTimeout(stop, readTimeout);
    },
    end() {
      clearTimeout(timer);
      signal?.removeEventListener('abort', stop);
    },
  };
}
