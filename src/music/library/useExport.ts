import { useEffect, useRef, useState } from 'react';
import { downloadMusicOriginal } from '../exportOriginal';

/** Hands a track's original file to the member, and tells how far it is. Leaving the screen ends it. */
export function useExport() {
  const [current, setCurrent] = useState<{ id: string; status: string }>();
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  async function start(id: string): Promise<void> {
    const leaving = new AbortController();
    const { signal } = leaving;
    running.current = leaving;
    const onStatus = (status: string) => signal.aborted || setCurrent({ id, status });
    await downloadMusicOriginal(id, { signal, onStatus })
      .catch((error: unknown) => {
        if (!signal.aborted) throw error;
      })
      .finally(() => setCurrent(undefined));
  }

  return { current, start, cancel: () => running.current?.abort() };
}
