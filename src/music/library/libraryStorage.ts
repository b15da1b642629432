import type { MusicAlbum } from '@/services/album';
import type { MusicNote } from '@/services/music';
import { readStored } from '@/utils/changeStored';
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

function keyOf(userId: number): string {
  if (!Number.isSafeInteger(userId) || userId <= 0) throw new Error('Invalid music account');
  return `music.library.v1.${userId}`;
}

function isSnapshot(value: unknown): value is MusicLibrarySnapshot {
  const { tracks, albums, notes } = (value ?? {}) as Partial<MusicLibrarySnapshot>;
  return Array.isArray(tracks) && Array.isArray(albums) && typeof notes === 'object' && notes !== null;
}

export const libraryStorage = {
  async read(userId: number): Promise<MusicLibrarySnapshot | undefined> {
    const stored = await readStored(keyOf(userId));
    return isSnapshot(stored) ? stored : undefined;
  },
  write: async (userId: number, snapshot: MusicLibrarySnapshot): Promise<void> =>
    storage.set(keyOf(userId), snapshot),
};
