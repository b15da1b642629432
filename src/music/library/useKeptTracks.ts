import { useEffect } from 'react';
import { useLoad } from '@/components/useLoad';
import { useTime } from '@/components/useTime';
import { success } from '@/utils/apiResponse';
import { deviceSeconds } from '../clock';
import { musicOffline } from '../musicOffline';
import { downloadedTracks } from '../preparation';
import { type MusicTrack, uniqueTracks } from '../tracks';

export interface KeptTracks {
  /** The latest first, and last those whose leave has ended. */
  tracks: readonly MusicTrack[];
  /** Those that can be played from the phone. */
  ids: ReadonlySet<string>;
  /** When the first of these leaves ends, in seconds since the epoch. */
  until: number;
  /** How many tracks take room. */
  stored: number;
}

const NONE: KeptTracks = { tracks: [], ids: new Set(), until: Number.POSITIVE_INFINITY, stored: 0 };

/** What a member keeps on the phone, as it changes. It is drawn anew for another member. */
export function useKeptTracks(userId: number): KeptTracks {
  const { value = NONE, reload } = useLoad<KeptTracks>(
    async () => {
      const library = musicOffline(userId);
      const [entries, all] = [await library.available(), await library.files.entries()];
      const ended = all.filter(({ expires_at }) => expires_at <= deviceSeconds());
      return success({
        tracks: uniqueTracks(downloadedTracks([...entries, ...ended])),
        until: Math.min(...entries.map(entry => entry.expires_at)),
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
  const over = useTime(now => value.until * 1000 <= now);
  useEffect(() => {
    if (over) void reload();
  }, [over, reload]);
  return value;
}
