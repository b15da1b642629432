import { useState } from 'react';
import { askToDelete } from '@/components/askFirst';
import { askToLeave, useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useLoad } from '@/components/useLoad';
import { useReconnect } from '@/components/useReconnect';
import { useReturn } from '@/components/useReturn';
import { API_SERVER } from '@/config/config';
import { getCurrentLocale } from '@/i18n/locale';
import { clipboard } from '@/platform/clipboard';
import type { MusicPlaylist } from '@/services/music';
import { success } from '@/utils/apiResponse';
import { readStored, recordsIn } from '@/utils/changeStored';
import { memberKeys } from '@/utils/memberStorage';
import { storage } from '@/utils/storage';
import { toasts } from '@/utils/toasts';
import { unread } from '../musicErrors';
import { musicOffline } from '../musicOffline';
import { musicService } from '../musicService';
import { downloadedTracks } from '../preparation';
import { mt } from '../shared/texts';
import { type MusicTrack, missingTrack, uniqueTracks } from '../tracks';
import type { MusicGuard } from '../useMusicAction';
import { toggled } from './libraryView';
import { parsePlaylistShare, playlistShareText } from './playlistShare';

/** A playlist while it is edited: its tracks stand here until it is saved. */
export interface PlaylistDraft {
  list: MusicPlaylist;
  tracks: readonly MusicTrack[];
  /** Something of it isn't saved. */
  changed?: boolean;
}

const NEW: MusicPlaylist = { id: 0, title: '', revision: 0, track_ids: [] };

/** The tracks of a playlist; without a network those that are kept on the phone. */
async function readTracks(userId: number, ids: readonly number[]): Promise<MusicTrack[]> {
  try {
    return await musicService.tracksByIds(ids);
  } catch {
    const kept = downloadedTracks(await musicOffline(userId).available());
    const byId = new Map(kept.map(track => [Number(track.id), track]));
    return ids.map(id => byId.get(id) ?? { ...missingTrack(id), playback_message: mt('notKept') });
  }
}

/** A member's playlists, and the one that they edit. They are read while `shown`. */
export function usePlaylists(userId: number, shown: boolean, { run, busy, access }: MusicGuard) {
  const [draft, setDraft] = useState<PlaylistDraft>();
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
        const copy = last ? null : recordsIn<MusicPlaylist>(await readStored(stored).catch(() => null));
        return copy ? success(copy) : unread(error);
      }
    },
    { wait: !shown || userId <= 0 },
  );
  const lists = load.value ?? [];

  const edit = (change: (tracks: readonly MusicTrack[]) => readonly MusicTrack[]) =>
    setDraft(now => now && { ...now, tracks: change(now.tracks), changed: true });
  useAskBeforeLeaving(draft?.changed === true, busy);

  async function readAgain() {
    const ids = draft?.tracks.map(track => Number(track.id)) ?? [];
    const now = await musicService.tracksByIds(ids).catch(() => []);
    const byId = new Map(now.map(track => [Number(track.id), track]));
    setDraft(
      held => held && { ...held, tracks: held.tracks.map(track => byId.get(Number(track.id)) ?? track) },
    );
  }
  // The member may have bought the right to some of them.
  useReturn(readAgain, !draft);
  useReconnect(draft !== undefined, readAgain);

  async function save({ list, tracks }: PlaylistDraft): Promise<MusicPlaylist> {
    if (!list.title.trim()) throw new Error(mt('playlistTitleRequired'));
    const track_ids = tracks.map(track => Number(track.id));
    const saved = await musicService.savePlaylist({ ...list, track_ids });
    setDraft(now => now && { ...now, list: saved, changed: false });
    void load.reload();
    return saved;
  }

  async function share(shared: PlaylistDraft) {
    const { id } = await save(shared);
    const { title, code } = await musicService.sharePlaylist(id);
    await clipboard.set(playlistShareText(title, code, API_SERVER, getCurrentLocale() === 'en-US'));
    toasts.success(mt('copied'));
  }

  async function remove() {
    if (!draft) return;
    const { id } = draft.list;
    await musicService.deletePlaylist(id);
    setDraft(undefined);
    load.change(held => held.filter(list => list.id !== id));
    void load.reload();
  }

  async function take() {
    if (!pasted.trim()) throw new Error(mt('pasteShareFirst'));
    const code = parsePlaylistShare(pasted);
    if (!code) throw new Error(mt('invalidShare'));
    const taken = await musicService.importPlaylist(userId, code);
    load.change(held => [taken, ...held.filter(list => list.id !== taken.id)]);
    void load.reload();
    setPasted('');
    toasts.success(mt('imported'));
  }

  const tickedLists = lists.filter(list => ticked.has(list.id));
  return {
    lists,
    load,
    draft,
    pasted,
    setPasted,
    ticked,
    /** How many of the playlists are ticked. */
    tickedCount: tickedLists.length,
    tick: (id: number) => setTicked(now => toggled(now, id)),
    /** The tracks of the ticked playlists, each once. */
    tickedTracks: () => musicService.tracksByIds([...new Set(tickedLists.flatMap(list => list.track_ids))]),
    open: (list: MusicPlaylist) =>
      run(async () => setDraft({ list, tracks: await readTracks(userId, list.track_ids) })),
    create: () =>
      run(async () => {
        await access.require('music.playlist');
        setDraft({ list: NEW, tracks: [] });
      }),
    /** A new playlist of tracks that the member has chosen elsewhere. */
    createOf: (tracks: readonly MusicTrack[]) =>
      setDraft({ list: NEW, tracks: uniqueTracks(tracks), changed: true }),
    rename: (title: string) =>
      setDraft(now => now && { ...now, list: { ...now.list, title }, changed: true }),
    edit,
    add: (tracks: readonly MusicTrack[]) => edit(held => uniqueTracks([...held, ...tracks])),
    /** Ends the editing, then goes on. */
    close(then?: () => void) {
      const end = () => {
        setDraft(undefined);
        then?.();
      };
      if (draft?.changed) askToLeave(end);
      else end();
    },
    save: () => run(async () => draft && save(draft)),
    share: () => run(async () => draft && share(draft)),
    revokeShare: () => run(async () => draft && musicService.revokeShare(draft.list.id)),
    remove: () => askToDelete(() => void run(remove)),
    take: () => run(take),
  };
}

export type Playlists = ReturnType<typeof usePlaylists>;
