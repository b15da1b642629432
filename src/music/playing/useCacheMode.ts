/*
 * Reads a member's cache setting into component state and hands out the setters, so that a caller
 * can change it afterwards.
 */
import { useEffect, useState } from 'react';
import { type MusicCacheMode, musicCacheSettings } from '../cacheMode';

/** A member's choice; undefined until it has been read. */
export function useCacheMode(userId: number) {
  const [mode, setMode] = useState<MusicCacheMode>();
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    let gone = false;
    musicCacheSettings.read(userId).then(
      read => gone || setMode(read),
      () => {
        if (gone) return;
        // A failed read counts as 'all', so `mode` doesn't stay undefined; `failed` tells it from
        // a real choice.
        setMode('all');
        setFailed(true);
      },
    );
    return () => {
      gone = true;
    };
  }, [userId]);
  return { mode, setMode, failed, setFailed };
}
