import { useCallback, useEffect, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { musicOffline } from '../musicOffline';
import { downloadedTracks } from '../preparation';
import type { MusicTrack } from '../tracks';

export interface KeptTracks {
  /** Those that can be played from the phone, the latest first. */
  tracks: readonly MusicTrack[];
  ids: ReadonlySet<string>;
  /** How many tracks take room, those too whose leave has ended. */
  stored: number;
}

const NONE: KeptTracks = { tracks: [], ids: new Set(), stored: 0 };

/** What a member keeps on the phone, as it changes. It is drawn anew for another member. */
export function useKeptTracks(userId: number): KeptTracks {
  const [kept, setKept] = useState(NONE);
  const load = useLatestLoad();

  const refresh = useCallback(async () => {
    const signal = load.start();
    const library = musicOffline(userId);
    const [entries, all] = [await library.available(), await library.files.entries()];
    if (signal.aborted) return;
    const ids = new Set(entries.map(entry => entry.trackId));
    setKept({
      tracks: downloadedTracks(entries),
      ids,
      stored: new Set(all.map(entry => entry.trackId)).size,
    });
  }, [userId, load]);

  useEffect(() => {
    if (userId <= 0) return;
    const read = () => void refresh().catch(() => undefined);
    read();
    return musicOffline(userId).subscribe(read);
  }, [userId, refresh]);

  return kept;
}
