/*
 * Puts together the parts of the playlists tab for a screen to place: a bar, a head, rows, what
 * stands in for missing rows, and an overlay. Without a draft they show the member's playlists;
 * with one they show its editor, and the song picker as the overlay. Changes go to `playlists`,
 * whose draft feeds the rows, the picker's chosen ids and the play button alike. Only whether the
 * picker is open is kept here.
 */
import { useCallback, useState } from 'react';
import { Notice } from '@/components/Notice';
import { useBackButton } from '@/components/useBackButton';
import { useLatest } from '@/utils/latest';
import { playMusicSelection } from '../playback';
import { mt } from '../shared/texts';
import type { MusicTrack } from '../tracks';
import type { MusicGuard } from '../useMusicAction';
import type { MusicCaching } from '../useMusicCaching';
import { rowsOf } from './LibraryList';
import { canPlay, EditorBar, EditorHead, type EntryAction, PlaylistEntry } from './PlaylistEditor';
import { ListRow, ListsHead, NoLists } from './PlaylistLists';
import { PlaylistSongPicker } from './PlaylistSongPicker';
import { movePlaylistTrack } from './playlistShare';
import type { KeptTracks } from './useKeptTracks';
import { usePlaylists } from './usePlaylists';

interface Props {
  userId: number;
  shown: boolean;
  queue: readonly MusicTrack[];
  guard: MusicGuard;
  caching: MusicCaching;
  kept: KeptTracks;
}

/** The member's playlists, or the one of them that is edited. */
export function usePlaylistTab({ userId, shown, queue, guard, caching, kept }: Props) {
  const { run, busy } = guard;
  const playlists = usePlaylists(userId, shown, guard);
  const [picking, setPicking] = useState(false);
  const { draft, edit, lists, ticked } = playlists;

  // Shuts the picker as well; its state outlives the draft, so the next playlist would otherwise
  // open with the picker on top.
  const close = (then?: () => void) => {
    setPicking(false);
    playlists.close(then);
  };
  // Takes the back button only while an editor is in view and nothing is running.
  useBackButton(shown && draft !== undefined && !busy, () => close());

  const latest = useLatest({ edit });
  // Stays the same function from render to render, so it gives the rows no new prop, and reaches
  // the current `edit` through `latest`. Tracks are addressed by place: 'up' at place 2 swaps
  // places 2 and 1, while at place 0 the list stays as it is.
  const onAct = useCallback(
    (action: EntryAction, place: number) =>
      latest.current.edit(tracks =>
        action === 'remove'
          ? tracks.filter((_, index) => index !== place)
          : movePlaylistTrack(tracks, place, action === 'up' ? -1 : 1),
      ),
    [latest],
  );

  const common = { createOf: playlists.createOf, close };
  // Hooks have to stay above this return, as a draft comes and goes between renders and React
  // needs the same hooks each time.
  if (!draft) {
    return {
      ...common,
      editing: false,
      bar: null,
      head: <ListsHead playlists={playlists} caching={caching} busy={busy} />,
      rows: rowsOf(
        lists,
        list => String(list.id),
        list => (
          <ListRow
            list={list}
            checked={ticked.has(list.id)}
            busy={busy}
            onTick={() => playlists.tick(list.id)}
            onOpen={() => void playlists.open(list)}
          />
        ),
      ),
      empty: <NoLists load={playlists.load} />,
      overlay: null,
    };
  }

  const { tracks } = draft;
  // Only these go to playback, and with none of them the bar is told that nothing is playable. The
  // rows still show all tracks, so `place` counts in `tracks` and not in this list.
  const playable = tracks.filter(canPlay);
  return {
    ...common,
    editing: true,
    bar: (
      <EditorBar
        busy={busy}
        playable={playable.length > 0}
        onBack={() => close()}
        onPlay={() => void run(() => playMusicSelection({ tracks: playable, account: userId }))}
        onAddQueue={() => playlists.add(queue)}
      />
    ),
    head: (
      <EditorHead
        draft={draft}
        playlists={playlists}
        caching={caching}
        busy={busy}
        onAddSongs={() => setPicking(true)}
      />
    ),
    rows: rowsOf(
      tracks,
      track => String(track.id),
      (track, place) => (
        <PlaylistEntry
          track={track}
          place={place}
          last={place === tracks.length - 1}
          offline={kept.ids.has(String(track.id))}
          busy={busy}
          onAct={onAct}
        />
      ),
    ),
    empty: <Notice within icon="music" title={mt('emptyPlaylistTracks')} />,
    overlay: (
      <PlaylistSongPicker
        open={picking}
        chosen={new Set(tracks.map(track => String(track.id)))}
        onAdd={playlists.add}
        onClose={() => setPicking(false)}
      />
    ),
  };
}
