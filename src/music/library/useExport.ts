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
    try {
      await downloadMusicOriginal(id, {
        signal,
        onStatus: status => signal.aborted || setCurrent({ id, status }),
      });
    } catch (error) {
      if (!signal.aborted) throw error;
    } finally {
      setCurrent(undefined);
    }
  }

  return { current, start, cancel: () => running.current?.abort() };
}
