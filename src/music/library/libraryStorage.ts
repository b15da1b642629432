/*
 * Stores one snapshot of the library per user id and gives it back only if its shape holds.
 * Reading and writing build their key in the same way, so they can't miss each other.
 */
import type { MusicAlbum } from '@/services/album';
import type { MusicNote } from '@/services/music';
import { readStored, recordsIn } from '@/utils/changeStored';
import { memberKeys } from '@/utils/memberStorage';
import { storage } from '@/utils/storage';
import type { MusicTrack } from '../tracks';

/** Notes by the id of their track. */
export type MusicNotes = Readonly<Record<string, MusicNote | undefined>>;

/** A member's library as it was last read, for when the studio can't be reached. */
export interface MusicLibrarySnapshot {
  tracks: readonly MusicTrack[];
  albums: readonly MusicAlbum[];
  notes: MusicNotes;
}

/**
 * Throws for 0, negative and fractional ids, so that nothing lands under a key of no member. As
 * `read` and `write` are async, their callers meet this as a rejected promise.
 */
function keyOf(userId: number): string {
  if (!Number.isSafeInteger(userId) || userId <= 0) throw new Error('Invalid music account');
  return memberKeys.musicLibrary(userId);
}

/**
 * A snapshot counts as a whole or not at all: if one part is unusable, the result is undefined, as
 * with nothing stored. `typeof null` is 'object' too, hence the second test of `notes`.
 */
function asSnapshot(stored: unknown): MusicLibrarySnapshot | undefined {
  const { notes, ...lists } = (stored ?? {}) as Partial<MusicLibrarySnapshot>;
  const tracks = recordsIn<MusicTrack>(lists.tracks);
  const albums = recordsIn<MusicAlbum>(lists.albums);
  return tracks && albums && typeof notes === 'object' && notes ? { tracks, albums, notes } : undefined;
}

export const libraryStorage = {
  read: async (userId: number) => asSnapshot(await readStored(keyOf(userId))),
  write: async (userId: number, snapshot: MusicLibrarySnapshot): Promise<void> =>
    storage.set(keyOf(userId), snapshot),
};
