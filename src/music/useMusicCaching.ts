/*
 * Lets a screen save single tracks or a whole list for offline use and follow the progress.
 * Progress of tracks comes from the member's shared transfers, that of a list from local state.
 * Both ways of saving use the signal of one controller, made when the screen appears and aborted
 * when it goes; after that, errors are no longer shown.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { showMusicActionError } from './musicErrors';
import { musicOffline } from './musicOffline';
import { type PreparationState, prepareMusicList, saveMusicOffline } from './preparation';
import type { MusicTrack } from './tracks';
import { type OfflineTransfers, Transfers } from './transfers';
import { useMusicAccess } from './useMusicAccess';

export interface MusicCaching {
  /** How far each track's saving is. */
  transfers: OfflineTransfers;
  /** How far the saving of the last list is. */
  batch?: PreparationState;
  save: (track: MusicTrack) => Promise<void>;
  cache: (list: readonly MusicTrack[] | (() => Promise<readonly MusicTrack[]>)) => Promise<void>;
  /** Saves again what failed of the last list. */
  retry: () => Promise<void>;
}

/**
 * A guest has no library. One constant instance keeps `subscribe` and `read` the same on every
 * draw.
 */
const NONE = new Transfers();
const START: PreparationState = {
  working: true,
  complete: 0,
  total: 0,
  failed: [],
  ready: false,
  expiresAt: 0,
};

/**
 * Kept in a ref, so that a second tap sees the change at once, before anything is drawn again.
 */
interface Running {
  leaving: AbortController;
  /** The tracks that are being saved one by one. */
  tracks: Set<string>;
  batch: boolean;
  last: readonly MusicTrack[];
}

/** Saves music for a screen, until the member leaves it. The screen is drawn anew for another member. */
export function useMusicCaching(userId: number): MusicCaching {
  const { explain } = useMusicAccess(userId);
  const { subscribe, read } = userId > 0 ? musicOffline(userId).transfers : NONE;
  const transfers = useSyncExternalStore(subscribe, read);
  const [batch, setBatch] = useState<PreparationState>();
  const running = useRef<Running>(undefined);

  useEffect(() => {
    // Made in the effect, not while drawing, so that a new mount gets a controller that isn't
    // aborted yet.
    const leaving = new AbortController();
    running.current = { leaving, tracks: new Set(), batch: false, last: [] };
    return () => leaving.abort();
  }, []);

  async function save(track: MusicTrack) {
    const now = running.current;
    const id = String(track.id);
    if (userId <= 0 || !now || now.tracks.has(id)) return;
    const { signal } = now.leaving;
    now.tracks.add(id);
    await saveMusicOffline(userId, track, signal)
      .catch(error => signal.aborted || showMusicActionError(error, explain))
      .finally(() => now.tracks.delete(id));
  }

  const cache: MusicCaching['cache'] = async list => {
    const now = running.current;
    if (userId <= 0 || !now || now.batch) return;
    const { signal } = now.leaving;
    now.batch = true;
    setBatch(START);
    const saveAll = async () => {
      const tracks = typeof list === 'function' ? await list() : list;
      // The member may have left while the list was loading; then nothing must start.
      if (signal.aborted) return;
      // Set before the saving starts, as `retry` picks the failed tracks from here. If 8 failed of
      // 7, 8 and 9, only 8 is saved again and becomes the new last list.
      now.last = tracks;
      await prepareMusicList(userId, tracks, setBatch, signal);
    };
    await saveAll()
      .catch(error => {
        if (signal.aborted) return;
        // Without this the state would stay at `START`, which says that work is going on.
        setBatch(undefined);
        showMusicActionError(error, explain);
      })
      .finally(() => {
        now.batch = false;
      });
  };

  const retry = async () => {
    const failed = new Set(batch?.failed);
    await cache((running.current?.last ?? []).filter(track => failed.has(String(track.id))));
  };

  return { transfers, batch, save, cache, retry };
}
