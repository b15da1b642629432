/*
 * Holds one playlist while it is edited, apart from the saved one, and carries out what the member
 * does with it. Opening or creating sets the draft, and changes to its title or tracks mark it as
 * changed. Saving sends it off and puts the returned list into the draft, so that the next save
 * builds on that. Saving and deleting also reload the playlists handed in as `load`. Leaving or
 * closing with unsaved changes asks first.
 */
import { useState } from 'react';
import { askToDelete } from '@/components/askFirst';
import { askToLeave, useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import type { Load } from '@/components/useLoad';
import { useReconnect } from '@/components/useReconnect';
import { useReturn } from '@/components/useReturn';
import { API_SERVER } from '@/config/config';
import { getCurrentLocale } from '@/i18n/locale';
import { clipboard } from '@/platform/clipboard';
import type { MusicPlaylist } from '@/services/music';
import { UNSURE } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { musicOffline } from '../musicOffline';
import { MusicRequestError, musicService } from '../musicService';
import { downloadedTracks } from '../preparation';
import { mt } from '../shared/texts';
import { type MusicTrack, missingTrack, uniqueTracks } from '../tracks';
import type { MusicGuard } from '../useMusicAction';
import { playlistShareText } from './playlistShare';

/** A playlist while it is edited: its tracks stand here until it is saved. */
export interface PlaylistDraft {
  list: MusicPlaylist;
  tracks: readonly MusicTrack[];
  /** Something of it isn't saved. */
  changed?: boolean;
}

/**
 * Its `id` of 0 stays in the draft until the first save, which replaces it with that of the
 * returned list.
 */
const NEW: MusicPlaylist = { id: 0, title: '', revision: 0, track_ids: [] };

/** The tracks of a playlist; without a network those that are kept on the phone. */
async function readTracks(userId: number, ids: readonly number[]): Promise<MusicTrack[]> {
  try {
    return await musicService.tracksByIds(ids);
  } catch {
    // The result follows `ids` in order and length: for [5, 8] with only 8 kept, it is a
    // placeholder for 5, then the kept track 8.
    const kept = downloadedTracks(await musicOffline(userId).available());
    const byId = new Map(kept.map(track => [Number(track.id), track]));
    return ids.map(id => byId.get(id) ?? { ...missingTrack(id), playback_message: mt('notKept') });
  }
}

/** Where nobody knows whether a playlist stands, the list tells once it can be read. */
export const lookAfter =
  ({ reload }: Load<MusicPlaylist[]>) =>
  (error: unknown): never => {
    // The error is thrown on in either case, so callers still fail; the reload runs beside it and
    // isn't awaited.
    if (error instanceof MusicRequestError && error.code === UNSURE) void reload();
    throw error;
  };

/** The playlist that a member edits, if any. `load` is that of their playlists, which it changes. */
export function usePlaylistDraft(
  userId: number,
  { run, busy, access }: MusicGuard,
  load: Load<MusicPlaylist[]>,
) {
  const [draft, setDraft] = useState<PlaylistDraft>();

  // Builds on the state at hand and not on the rendered draft, so that several changes in a row
  // add up. Without a draft it does nothing.
  const edit = (change: (tracks: readonly MusicTrack[]) => readonly MusicTrack[]) =>
    setDraft(now => now && { ...now, tracks: change(now.tracks), changed: true });
  useAskBeforeLeaving(draft?.changed === true, busy);

  // Swaps the tracks for fresh versions without marking the draft as changed. The answer is
  // matched by id against the draft as it stands by then, so tracks moved, added or removed
  // meanwhile stay that way. A failed request counts as an empty answer and leaves the tracks as
  // they were.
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
    const saved = await musicService.savePlaylist({ ...list, track_ids }).catch(lookAfter(load));
    // Only the list is replaced, its revision included, which the next save sends along; the
    // tracks stay as they are held.
    setDraft(now => now && { ...now, list: saved, changed: false });
    void load.reload();
    return saved;
  }

  async function share(shared: PlaylistDraft) {
    // Saves even an unchanged draft, since sharing needs the id of a saved playlist and a new one
    // has 0.
    const { id } = await save(shared);
    const { title, code } = await musicService.sharePlaylist(id);
    await clipboard.set(playlistShareText(title, code, API_SERVER, getCurrentLocale() === 'en-US'));
    toasts.success(mt('copied'));
  }

  async function remove() {
    if (!draft) return;
    const { id } = draft.list;
    await musicService.deletePlaylist(id).catch(lookAfter(load));
    setDraft(undefined);
    // Takes the playlist out at once, so that it doesn't stay in view until the reload has
    // answered.
    load.change(held => held.filter(list => list.id !== id));
    void load.reload();
  }

  return {
    draft,
    open: (list: MusicPlaylist) =>
      run(async () => setDraft({ list, tracks: await readTracks(userId, list.track_ids) })),
    create: () =>
      run(async () => {
        // Comes before the draft is set: if it throws, no empty editor opens.
        await access.require('music.playlist');
        setDraft({ list: NEW, tracks: [] });
      }),
    /** A new playlist of tracks that the member has chosen elsewhere. */
    createOf: (tracks: readonly MusicTrack[]) =>
      setDraft({ list: NEW, tracks: uniqueTracks(tracks), changed: true }),
    rename: (title: string) =>
      setDraft(now => now && { ...now, list: { ...now.list, title }, changed: true }),
    edit,
    // Adding the same tracks twice, such as the queue, brings no doubles.
    add: (tracks: readonly MusicTrack[]) => edit(held => uniqueTracks([...held, ...tracks])),
    /** Ends the editing, then goes on. */
    close(then?: () => void) {
      // `then` runs only once the draft is dropped; while the member is still being asked, neither
      // has happened.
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
  };
}

export type PlaylistEditing = ReturnType<typeof usePlaylistDraft>;
