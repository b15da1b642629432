import type { MusicAlbum } from '@/services/album';
import { isLiked, type MusicFavoriteState } from '../favorites';

export const TABS = ['queue', 'tracks', 'albums', 'playlists', 'downloaded'] as const;
export type LibraryTab = (typeof TABS)[number];

/** What the member looks at, and by what they have narrowed it down. */
export interface LibraryView {
  tab: LibraryTab;
  query: string;
  notesOnly: boolean;
  offlineOnly: boolean;
  /** The liked album that is open. */
  album?: Pick<MusicAlbum, 'id' | 'title'>;
}

export const viewOf = (tab: LibraryTab): LibraryView => ({
  tab,
  query: '',
  notesOnly: false,
  offlineOnly: false,
});

/** The liked albums that the member looks for. */
export function findAlbums(
  albums: readonly MusicAlbum[],
  likes: MusicFavoriteState,
  query: string,
): MusicAlbum[] {
  const word = query.trim().toLocaleLowerCase();
  return albums.filter(
    album => isLiked(likes, 'albums', album.id, true) && album.title.toLocaleLowerCase().includes(word),
  );
}

/** Adds an id to those that are ticked, or takes it away. */
export function toggled<Id>(ids: ReadonlySet<Id>, id: Id): ReadonlySet<Id> {
  const next = new Set(ids);
  if (!next.delete(id)) next.add(id);
  return next;
}
