/*
 * Picks the track list of the open tab, fetches the tracks of an open album and asks for the notes
 * of what is listed. The list is then filtered by the search, the notes and the two switches of
 * the view. Albums are searched on their own, with the same deferred query.
 */
import { useDeferredValue, useEffect } from 'react';
import { useLoad } from '@/components/useLoad';
import { success } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import { isLiked, useMusicFavorites } from '../favorites';
import { unread } from '../musicErrors';
import { musicService } from '../musicService';
import { filterTracks, type MusicTrack } from '../tracks';
import { findAlbums, type LibraryView } from './libraryView';
import type { KeptTracks } from './useKeptTracks';
import type { useMusicLibrary } from './useMusicLibrary';

interface Sources {
  queue: readonly MusicTrack[];
  kept: KeptTracks;
  library: ReturnType<typeof useMusicLibrary>;
  view: LibraryView;
}

/** What the library has of the tracks and albums that the member looks for. */
export function useSongList(userId: number, { queue, kept, library, view }: Sources) {
  const { tab, notesOnly, offlineOnly, album } = view;
  // The field shows each letter at once, a long list follows.
  const query = useDeferredValue(view.query);
  const favorites = useMusicFavorites(userId);
  // 0 stands for no open album and holds the load back.
  const albumId = album?.id ?? 0;
  const inAlbum = useLoad<MusicTrack[]>(() => musicService.albumTracks(albumId).then(success, unread), {
    subject: albumId,
    wait: !albumId,
    onReturn: true,
    quiet: true,
  });

  // Typed by the tab's own union, so a new tab doesn't compile until it has an entry here.
  // `undefined` counts as an empty list.
  const lists: Record<typeof tab, readonly MusicTrack[] | undefined> = {
    queue,
    playlists: undefined,
    tracks: library.tracks.filter(track => isLiked(favorites, 'tracks', track.id, true)),
    albums: inAlbum.value,
    downloaded: kept.tracks,
  };
  const list = lists[tab] ?? [];

  // The ids as one text, '5,7' for tracks 5 and 7: a new array of the same ids is an equal
  // dependency, so it doesn't ask for the notes again.
  const listed = list.map(track => track.id).join();
  const { loadNotes } = library;
  const latest = useLatest({ loadNotes });
  useEffect(() => {
    // An empty list is skipped, because splitting its text would still give one id, an empty one.
    if (userId > 0 && listed) void latest.current.loadNotes(listed.split(',')).catch(() => undefined);
  }, [userId, listed, latest]);

  return {
    shown: filterTracks(list, library.notes, query, notesOnly, offlineOnly ? kept.ids : undefined),
    albums: findAlbums(library.albums, favorites, query),
    /** The load of the open album's tracks. */
    inAlbum,
  };
}
