import { useEffect } from 'react';
import { useLoad } from '@/components/useLoad';
import { success } from '@/utils/apiResponse';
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
  const { value = NONE, reload } = useLoad<KeptTracks>(
    async () => {
      const library = musicOffline(userId);
      const [entries, all] = [await library.available(), await library.files.entries()];
      return success({
        tracks: downloadedTracks(entries),
        ids: new Set(entries.map(entry => entry.trackId)),
        stored: new Set(all.map(entry => entry.trackId)).size,
      });
    },
    { wait: userId <= 0, quiet: true },
  );
  useEffect(
    () => (userId > 0 ? musicOffline(userId).subscribe(() => void reload()) : undefined),
    [userId, reload],
  );
  return value;
}
