import { useState } from 'react';
import type { MusicAlbum } from '@/services/album';
import type { MusicNote } from '@/services/music';
import { isLiked, musicFavorites } from '../favorites';
import { likeMusic } from '../likeMusic';
import { showMusicActionError } from '../musicErrors';
import { musicOffline } from '../musicOffline';
import type { FavoriteKind } from '../musicService';
import { playMusicSelection } from '../playback';
import { playingCopies } from '../playingCopies';
import { mt } from '../shared/texts';
import type { MusicTrack } from '../tracks';
import type { MusicGuard } from '../useMusicAction';
import type { useMusicLibrary } from './useMusicLibrary';

type Library = ReturnType<typeof useMusicLibrary>;

/** Lets kept files go, all or those of some tracks, but not from under the player. */
async function clearKept(userId: number, ids?: readonly string[]): Promise<void> {
  const playing = playingCopies(userId);
  const library = musicOffline(userId);
  library.protect(playing);
  if (playing.some(({ trackId }) => !ids || ids.includes(trackId))) throw new Error(mt('playingLocal'));
  await library.clear(ids);
}

/** What a member does with the songs and albums of the library: but for playing them, one thing at a time. */
export function useSongActions(userId: number, { run, access }: MusicGuard, library: Library) {
  const [starting, setStarting] = useState<string>();
  const [note, setNote] = useState<MusicNote>();

  const likes = (
    kind: FavoriteKind,
    { id, is_favorit }: Pick<MusicTrack | MusicAlbum, 'id' | 'is_favorit'>,
  ) =>
    isLiked(
      musicFavorites.get(userId),
      kind,
      id,
      Boolean(is_favorit) || library[kind].some(one => String(one.id) === String(id)),
    );

  return {
    /** The track that is about to play. */
    starting,
    likes,
    /** The note that is edited, as it was read. */
    note,
    /** Waits for nothing: a track that is slow to begin gives way to the next that is chosen. */
    async play(tracks: readonly MusicTrack[], first?: MusicTrack['id']) {
      const selectedId = first ?? tracks[0]?.id;
      const id = String(selectedId);
      setStarting(id);
      await playMusicSelection({ tracks, selectedId, account: userId }).catch(error =>
        showMusicActionError(error, access.explain),
      );
      setStarting(now => (now === id ? undefined : now));
    },
    like: (kind: FavoriteKind, item: MusicTrack | MusicAlbum) =>
      run(async () => {
        const value = !likes(kind, item);
        if (value) await access.require('music.favorite');
        await likeMusic(userId, kind, item, value);
      }),
    editNote: (id: string) => run(async () => setNote(await library.loadNote(id))),
    clear: (ids?: readonly string[]) => run(() => clearKept(userId, ids)),
  };
}
