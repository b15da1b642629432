/** Starts a native call without waiting: its promise, or false where there is none. Nothing escapes. */
export function attempt(start: () => Promise<unknown> | undefined): Promise<unknown> | false {
  try {
    const running = start();
    running?.catch(() => undefined);
    return running ?? false;
  } catch {
    return false;
  }
}
