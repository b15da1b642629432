/*
 * Saves music for playing without a network, as a whole list with progress or as a single track.
 * `prepareMusicList` turns the member's library and the music service into ports for
 * `prepareOffline`, which gets a grant, saves and reports for one track after another.
 * `checkPreparation` then compares the list with what is kept. `saveMusicOffline` takes a separate
 * path through the library's transfers.
 */
import type { MusicResource, OfflineGrant } from '@/services/music';
import { deviceSeconds } from './clock';
import { musicOffline } from './musicOffline';
import { musicService } from './musicService';
import type { MusicOfflineEntry, OfflineTrackRecord } from './offlineFiles';
import { type MusicTrack, uniqueTracks } from './tracks';

/** How far the saving of a list is, and how it ended. */
export interface PreparationState {
  working?: boolean;
  /** The track that is being saved, and its percentage. */
  currentId?: string;
  percent?: number;
  complete: number;
  total: number;
  failed: string[];
  /** All of the list can be played without a network, until `expiresAt` in seconds since the epoch. */
  ready: boolean;
  expiresAt: number;
}

/**
 * Picks the fields by name, so that addresses and playback rights on the track don't get into the
 * record.
 */
export const offlineMetadata = (track: MusicTrack): OfflineTrackRecord => {
  const { title, artist, album_id, album_title, artwork, duration } = track;
  return { title, artist, album_id, album_title, artwork, duration };
};

/** The kept tracks as rows of a list. */
export const downloadedTracks = (entries: readonly MusicOfflineEntry[]): MusicTrack[] =>
  entries.map(({ trackId, track, url, version }) => ({
    id: trackId,
    title: track?.title || `#${trackId}`,
    artist: track?.artist || '',
    artwork: track?.artwork || '',
    album_id: track?.album_id ?? 0,
    album_title: track?.album_title,
    duration: track?.duration || 0,
    url,
    musicVersion: version,
  }));

type Kept = Pick<MusicOfflineEntry, 'trackId' | 'expires_at'>;

export function checkPreparation(
  ids: readonly string[],
  entries: readonly Kept[],
  now: number,
): PreparationState {
  // When a track has several entries, the one that ends last counts.
  const ends = new Map<string, number>();
  for (const { trackId, expires_at } of entries) {
    ends.set(trackId, Math.max(ends.get(trackId) ?? 0, expires_at));
  }
  const all = [...new Set(ids)];
  // An end equal to `now` has already passed. The negated comparison also fails an end that is
  // NaN, which `<=` would let through.
  const failed = all.filter(id => !((ends.get(id) ?? 0) > now));
  const ready = all.filter(id => !failed.includes(id)).map(id => ends.get(id) ?? 0);
  // With `now` at 100 and ends of 90, 300 and 200, the first track fails, `complete` is 2, `ready`
  // is false and `expiresAt` is 200. An empty list is not ready.
  return {
    complete: ready.length,
    total: all.length,
    failed,
    ready: all.length > 0 && failed.length === 0,
    expiresAt: ready.length > 0 ? Math.min(...ready) : 0,
  };
}

interface PreparationPorts {
  resource: (id: string) => Promise<MusicResource>;
  available: () => Promise<readonly Kept[]>;
  save: (
    id: string,
    grant: OfflineGrant,
    track: MusicTrack,
    onProgress: (percent: number) => void,
  ) => Promise<unknown>;
}

type Report = (state: PreparationState) => void;

/** Saves a list, one track after another; a track that can't be saved stops nothing. */
export async function prepareOffline(
  tracks: readonly MusicTrack[],
  now: number,
  { resource, available, save }: PreparationPorts,
  report: Report,
  signal?: AbortSignal,
): Promise<PreparationState> {
  const list = uniqueTracks(tracks);
  const failed: string[] = [];
  let complete = 0;
  // Each report gets its own copy of `failed`, since the array goes on growing after it is sent.
  const tell = (current: Pick<PreparationState, 'currentId' | 'percent'> = {}) =>
    report({
      ...current,
      working: true,
      complete,
      total: list.length,
      failed: [...failed],
      ready: false,
      expiresAt: 0,
    });
  tell();
  for (const track of list) {
    const id = String(track.id);
    // After an abort the remaining tracks are counted as failed, so that complete and failed
    // together still make up the total.
    if (signal?.aborted) {
      failed.push(id);
      continue;
    }
    tell({ currentId: id });
    try {
      const { can_offline, offline } = await resource(id);
      // Thrown to reach the catch below, which keeps the id and drops the reason. A missing or NaN
      // end is refused here as well.
      if (!can_offline || !offline || !(offline.expires_at > now)) throw new Error('no leave');
      await save(id, offline, track, percent => tell({ currentId: id, percent }));
      complete += 1;
    } catch {
      failed.push(id);
    }
    tell();
  }
  const ids = list.map(track => String(track.id));
  const outcome = checkPreparation(ids, await available(), now);
  // A track counts as missing if it failed in this run or isn't among the valid kept ones now. So
  // a failed save counts even where an older copy is still valid. The set keeps an id found in
  // both lists from being counted twice.
  const missing = [...new Set([...outcome.failed, ...failed])];
  const state = {
    ...outcome,
    failed: missing,
    complete: ids.length - missing.length,
    ready: ids.length > 0 && missing.length === 0,
  };
  report(state);
  return state;
}

export async function prepareMusicList(
  userId: number,
  tracks: readonly MusicTrack[],
  report: Report,
  signal?: AbortSignal,
): Promise<PreparationState> {
  const library = musicOffline(userId);
  const ports: PreparationPorts = {
    resource: musicService.resource,
    available: () => library.available(),
    save: (id, grant, track, onProgress) =>
      library.save(id, grant, { signal, track: offlineMetadata(track), onProgress }),
  };
  // After an abort the caller hears no more reports, not even the last one; the promise still
  // gives the outcome.
  const told: Report = state => !signal?.aborted && report(state);
  return prepareOffline(tracks, deviceSeconds(), ports, told, signal);
}

/** Keeps a track on the phone; whoever asks for it meanwhile shares the outcome. */
export function saveMusicOffline(
  userId: number,
  track: MusicTrack,
  signal?: AbortSignal,
): Promise<MusicOfflineEntry> {
  const library = musicOffline(userId);
  const id = String(track.id);
  return library.transfers.request(id, async () => {
    if (signal?.aborted) throw new Error('Download cancelled');
    const { can_offline, offline, offline_message } = await musicService.resource(id);
    // Unlike the list, a single save passes the service's reason on to its caller, with a fixed
    // text where none came.
    if (!can_offline || !offline) throw new Error(offline_message || '当前曲目暂不可离线');
    return library.save(id, offline, { signal, track: offlineMetadata(track) });
  });
}
