import { tx } from '@/i18n/tx';
import type { AlbumContent } from '@/services/album';
import type { MusicNote } from '@/services/music';

/** A track as the player's queue and the music screens hold it. */
export interface MusicTrack {
  id: number | string;
  album_id: number;
  /** On liked tracks and those kept offline. */
  album_title?: string;
  title: string;
  artist: string;
  artwork?: string;
  /** Seconds; 0 when it isn't known. */
  duration: number;
  url: string;
  /** The place in its source list. */
  index?: number;
  musicVersion?: string;
  /** Seconds since the epoch after which `url` no longer plays. */
  playbackExpires?: number;
  cover_video?: { url: string; duration: number };
  can_play?: boolean;
  playback_reason?: string;
  playback_message?: string;
  is_favorit?: number;
  microblog?: AlbumContent['microblog'];

  /** These only while it plays from an offline copy: the address it had before, whose copy it is, and which. */
  remoteUrl?: string;
  offlineAccount?: number;
  offlineExpires?: number;
  offlineVersion?: string;
}

export const ALBUM_CONTENT_PAGE_SIZE = 100;
export const ALBUM_CONTENT_SORT_ASC = 2;

export const getAlbumContentListParams = (album_id: number, page = 1) => ({
  album_id,
  page,
  rows: ALBUM_CONTENT_PAGE_SIZE,
  sort_type: ALBUM_CONTENT_SORT_ASC,
});

/** Stands for a track that the studio no longer gives. */
export const missingTrack = (id: number): MusicTrack => ({
  id,
  album_id: 0,
  title: `#${id}`,
  artist: '',
  artwork: '',
  duration: 0,
  url: '',
  can_play: false,
});

const seconds = (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number) && number > 0 ? number : 0;
};

export const mapAlbumContentListToMusic = (rows: readonly AlbumContent[], albumId: number): MusicTrack[] =>
  rows.map((row, index) => ({
    id: row.id,
    album_id: row.album_id || albumId,
    is_favorit: row.is_favorit,
    can_play: row.can_play,
    playback_reason: row.playback_reason,
    playback_message: row.playback_message,
    microblog: row.microblog,
    url: row.media?.url || '',
    musicVersion: row.media?.music_version,
    playbackExpires: row.playback_expires_at,
    title: row.title || '',
    artist: row.singer || '',
    artwork: row.img || '',
    duration: seconds(row.media?.file_second),
    ...(row.cover_video && { cover_video: row.cover_video }),
    index,
  }));

/** The tracks that can be played, ready for the player. */
export const normalizeMusicList = (tracks: readonly MusicTrack[]): MusicTrack[] =>
  tracks.flatMap((track, place) => {
    const url = typeof track.url === 'string' ? track.url.trim() : '';
    if (!url || track.can_play === false) return [];
    const own = track.index;
    const index = typeof own === 'number' && Number.isFinite(own) && own >= 0 ? Math.floor(own) : place;
    return {
      ...track,
      id: String(track.id ?? index),
      index,
      url,
      title: track.title || tx('未命名音频'),
      artist: track.artist || '',
      artwork: track.artwork || '',
      duration: seconds(track.duration),
    };
  });

/** The place of the track to start with; none where it isn't among them. */
export function resolveInitialTrackIndex(
  tracks: readonly MusicTrack[],
  {
    selectedTrackId,
    selectedSourceIndex,
  }: { selectedTrackId?: number | string; selectedSourceIndex?: number },
): number | undefined {
  if (tracks.length === 0) return undefined;
  const found = (matches: (track: MusicTrack) => boolean) => {
    const place = tracks.findIndex(matches);
    return place < 0 ? undefined : place;
  };
  if (selectedTrackId !== undefined) return found(one => String(one.id) === String(selectedTrackId));
  if (selectedSourceIndex === undefined) return 0;
  if (!Number.isFinite(selectedSourceIndex) || selectedSourceIndex < 0) return undefined;
  return found(one => one.index === Math.floor(selectedSourceIndex));
}

/** Without records that have no id, each id once. */
export function uniqueTracks<Item extends { id?: number | string | null }>(items: readonly Item[]): Item[] {
  const seen = new Set<string>();
  return items.filter(({ id }) => {
    const key = String(id ?? '');
    if (!key || seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

export function filterTracks(
  tracks: readonly MusicTrack[],
  notes: Readonly<Record<string, MusicNote | undefined>>,
  query: string,
  notesOnly: boolean,
  ids?: ReadonlySet<string>,
): MusicTrack[] {
  const word = query.trim().toLocaleLowerCase();
  return uniqueTracks(tracks).filter(track => {
    const id = String(track.id);
    const note = notes[id]?.text ?? '';
    if ((notesOnly && !note.trim()) || (ids && !ids.has(id))) return false;
    if (!word) return true;
    return [track.title, track.artist, track.album_title, note].some(text =>
      (text ?? '').toLocaleLowerCase().includes(word),
    );
  });
}

/** Where a cover video that plays over and over stands when the track is at `position`. */
export const coverPosition = (position: number, length: number): number =>
  Number.isFinite(position) && length > 0 ? Math.max(0, position) % length : 0;
