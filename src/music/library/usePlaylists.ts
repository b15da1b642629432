/*
 * Holds the state behind a member's playlists: the load, the ticks, the pasted share and the
 * draft, whose fields are spread into the result. A list read from the server is also written to
 * storage, and that copy stands in when a first read fails. The draft and the import are given the
 * same `load`, so both work on the one list that the caller sees.
 */
import { useState } from 'react';
import { useLoad } from '@/components/useLoad';
import type { MusicPlaylist } from '@/services/music';
import { success } from '@/utils/apiResponse';
import { readStored, recordsIn } from '@/utils/changeStored';
import { memberKeys } from '@/utils/memberStorage';
import { storage } from '@/utils/storage';
import { toasts } from '@/utils/toasts';
import { unread } from '../musicErrors';
import { musicService } from '../musicService';
import { mt } from '../shared/texts';
import type { MusicGuard } from '../useMusicAction';
import { toggled } from './libraryView';
import { parsePlaylistShare } from './playlistShare';
import { lookAfter, usePlaylistDraft } from './usePlaylistDraft';

/** A member's playlists, and the one that they edit. They are read while `shown`. */
export function usePlaylists(userId: number, shown: boolean, guard: MusicGuard) {
  const [ticked, setTicked] = useState<ReadonlySet<number>>(new Set());
  const [pasted, setPasted] = useState('');

  const stored = memberKeys.musicPlaylists(userId);
  const load = useLoad<MusicPlaylist[]>(
    async (_signal, _show, last) => {
      try {
        const { list } = await musicService.playlists();
        await storage.set(stored, list).catch(() => undefined);
        return success(list);
      } catch (error) {
        // With `last` set, the failure is reported instead of going back to the older stored copy.
        // A copy that can't be read counts as none.
        const copy = last ? null : recordsIn<MusicPlaylist>(await readStored(stored).catch(() => null));
        return copy ? success(copy) : unread(error);
      }
    },
    { wait: !shown || userId <= 0, onReturn: true },
  );
  const lists = load.value ?? [];

  const editing = usePlaylistDraft(userId, guard, load);

  async function take() {
    const code = parsePlaylistShare(pasted);
    if (!code) throw new Error(mt('invalidShare'));
    const taken = await musicService.importPlaylist(userId, code).catch(lookAfter(load));
    // Puts the import in front and drops a held one of the same id: [3, 5] with 5 taken becomes
    // [5, 3]. The reload after it isn't waited for.
    load.change(held => [taken, ...held.filter(list => list.id !== taken.id)]);
    void load.reload();
    setPasted('');
    toasts.success(mt('imported'));
  }

  // A ticked id may belong to a playlist that is gone; going by `lists` leaves it out of the count
  // and the tracks.
  const tickedLists = lists.filter(list => ticked.has(list.id));
  return {
    ...editing,
    lists,
    load,
    pasted,
    setPasted,
    ticked,
    /** How many of the playlists are ticked. */
    tickedCount: tickedLists.length,
    tick: (id: number) => setTicked(now => toggled(now, id)),
    /** The tracks of the ticked playlists, each once. */
    tickedTracks: () => musicService.tracksByIds([...new Set(tickedLists.flatMap(list => list.track_ids))]),
    take: () => guard.run(take),
  };
}

export type Playlists = ReturnType<typeof usePlaylists>;
