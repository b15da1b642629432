/*
 * Loads what a member likes, with the notes on it, from the network and from a stored copy. On a
 * first load `readLiked` shows the copy, replaces it with the fresh lists, then fetches their
 * notes and stores everything for the next visit. Notes live in a state of their own into which
 * each answer is merged, so they can arrive later than the lists. A new revision of the favourites
 * sets off another load.
 */
import { useEffect, useRef, useState } from 'react';
import { useLoad } from '@/components/useLoad';
import type { MusicAlbum } from '@/services/album';
import type { MusicNote } from '@/services/music';
import { type ApiResponse, success } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import { musicFavorites, useMusicFavorites } from '../favorites';
import { unread } from '../musicErrors';
import { musicService } from '../musicService';
import type { MusicTrack } from '../tracks';
import { libraryStorage, type MusicLibrarySnapshot, type MusicNotes } from './libraryStorage';

interface Liked {
  tracks: readonly MusicTrack[];
  albums: readonly MusicAlbum[];
  /** They are those of the last visit, as the studio can't be reached. */
  offline: boolean;
}

const NOTHING: Liked = { tracks: [], albums: [], offline: false };

interface Reading {
  userId: number;
  signal: AbortSignal;
  show: (liked: Liked) => void;
  /** What is in view. */
  last?: Liked;
  addNotes: (notes: MusicNotes) => void;
}

/** Shows the lists of the last visit until the studio has answered, and where it can't be reached. */
async function readLiked({ userId, signal, show, last, addNotes }: Reading): Promise<ApiResponse<Liked>> {
  const stored = libraryStorage.read(userId).catch(() => undefined);
  // Taken before the request goes out, so that `hydrate` can tell whether a like has changed
  // since.
  const asked = musicFavorites.get(userId).revision;
  let shown = last;
  const take = (library: MusicLibrarySnapshot, offline: boolean) => {
    shown = { tracks: library.tracks, albums: library.albums, offline };
    show(shown);
    if (!signal.aborted) addNotes(library.notes);
  };
  try {
    const fresh = Promise.all([musicService.favoriteTracks(), musicService.favorites('albums')]);
    // The stored copy is awaited first, and a request failing in that time would count as an
    // unhandled rejection. `await fresh` still throws the error.
    fresh.catch(() => undefined);
    const before = last ? undefined : await stored;
    if (before) take(before, false);
    const [tracks, albums] = await fresh;
    // A like has changed meanwhile: the load that follows it brings the lists.
    if (signal.aborted || !musicFavorites.hydrate(userId, asked, tracks, albums)) {
      return success(shown ?? NOTHING);
    }
    // Shows the lists before their notes are there; merging the empty object takes no note away.
    take({ tracks, albums, notes: {} }, false);
    const own = await musicService.notes(tracks.map(track => String(track.id)));
    if (signal.aborted) return success(NOTHING);
    addNotes(own);
    await libraryStorage.write(userId, { tracks, albums, notes: own }).catch(() => undefined);
    return success({ tracks, albums, offline: false });
  } catch (error) {
    const copy = await stored;
    // `shown` comes last, so lists already in view win over the stored ones. If only the request
    // for notes fails, the fresh lists stay and the copy supplies the notes.
    if (copy) take({ ...copy, ...shown }, true);
    return unread(error);
  }
}

/** What a member likes, and their notes. Its screen closes for another member. */
export function useMusicLibrary(userId: number) {
  const [notes, setNotes] = useState<MusicNotes>({});
  const { revision } = useMusicFavorites(userId);
  const addNotes = (more: MusicNotes) => setNotes(held => ({ ...held, ...more }));

  const load = useLoad<Liked>((signal, show, last) => readLiked({ userId, signal, show, last, addNotes }), {
    wait: userId <= 0,
    quiet: true,
    onReturn: true,
  });

  const { reload } = load;
  const read = useRef(revision);
  useEffect(() => {
    // The ref starts with the revision of the first render, so the effect does nothing on mount
    // and a revision leads to one reload at most.
    if (read.current === revision) return;
    read.current = revision;
    void reload();
  }, [revision, reload]);

  const liked = load.value ?? NOTHING;
  const latest = useLatest({ notes, liked });

  async function loadNotes(ids: readonly string[]): Promise<MusicNotes> {
    if (userId <= 0 || ids.length === 0) return {};
    const found = await musicService.notes(ids);
    addNotes(found);
    return found;
  }

  async function saveNote(note: MusicNote): Promise<void> {
    const saved = { [note.track_id]: await musicService.saveNote(note) };
    addNotes(saved);
    // Read after the await, so that lists loaded in the meantime are the ones stored. `saved` is
    // spread last below because the state may not hold the new note yet.
    const { tracks, albums } = latest.current.liked;
    const all = { ...latest.current.notes, ...saved };
    await libraryStorage.write(userId, { tracks, albums, notes: all }).catch(() => undefined);
  }

  return {
    ...liked,
    notes: userId > 0 ? notes : {},
    loading: load.loading,
    error: load.loading ? undefined : load.failed,
    reload,
    loadNotes,
    loadNote: async (id: string) => (await loadNotes([id]))[id],
    saveNote,
  };
}
