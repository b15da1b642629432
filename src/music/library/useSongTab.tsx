/*
 * Joins the library, the kept files and the player into what a list screen draws: a head, rows, a
 * filler for an empty list and the note editor. The view belongs to the caller and changes go back
 * through `onLook`, while the ticks are held here. `useSongList` decides what is shown; presses on
 * a track row come back through one callback and are handed to the actions, the caching or the
 * export.
 */
import { useCallback, useState } from 'react';
import { LoadFailed } from '@/components/LoadFailed';
import { Notice } from '@/components/Notice';
import { Waiting } from '@/components/Waiting';
import { useLatest } from '@/utils/latest';
import { usePlayback } from '../playing/usePlayback';
import { mt } from '../shared/texts';
import type { MusicTrack } from '../tracks';
import type { MusicGuard } from '../useMusicAction';
import type { MusicCaching } from '../useMusicCaching';
import { AlbumRow } from './AlbumRow';
import { CacheBatchStatus } from './CacheBatchStatus';
import { rowsOf } from './LibraryList';
import { type LibraryView, toggled } from './libraryView';
import { MusicTrackRow, type SongAction } from './MusicTrackRow';
import { NoteEditor } from './NoteEditor';
import { SongTools } from './SongTools';
import { StaleLine } from './StaleLine';
import { Tool } from './Tool';
import { useExport } from './useExport';
import type { KeptTracks } from './useKeptTracks';
import { useMusicLibrary } from './useMusicLibrary';
import { useSongActions } from './useSongActions';
import { useSongList } from './useSongList';

interface Props {
  userId: number;
  queue: readonly MusicTrack[];
  guard: MusicGuard;
  caching: MusicCaching;
  kept: KeptTracks;
  view: LibraryView;
  onLook: (change: Partial<LibraryView>) => void;
  /** Makes a playlist of the ticked tracks. */
  onCollect: (tracks: readonly MusicTrack[]) => void;
}

/**
 * One shared set, so that nothing ticked is the same value from render to render.
 */
const NONE: ReadonlySet<string> = new Set();

/** The tabs that list tracks, and the liked albums that hold some. */
export function useSongTab({ userId, queue, guard, caching, kept, view, onLook, onCollect }: Props) {
  const { run, busy } = guard;
  const { tab, album } = view;
  const playing = usePlayback(({ track }) => String(track?.id ?? ''));
  const library = useMusicLibrary(userId);
  const { shown, albums, inAlbum } = useSongList(userId, { queue, kept, view, library });
  const exporting = useExport();
  const actions = useSongActions(userId, guard, library);
  // The ticks remember the view object they were made in. They are compared by identity, so a
  // fresh view object drops them in the same render, without an effect that would first draw the
  // old ticks.
  const [ticked, setTicked] = useState({ of: view, ids: NONE });
  // Another look at the library, or at another part of it, begins with nothing ticked.
  const ids = ticked.of === view ? ticked.ids : NONE;
  const tick = (next: ReadonlySet<string>) => setTicked({ of: view, ids: next });

  // In the order shown, not the order ticked. A ticked track that has left the list, for instance
  // after its like was taken away, doesn't count.
  const chosen = shown.filter(track => ids.has(String(track.id)));

  const act: Record<SongAction, (track: MusicTrack, id: string) => void> = {
    select: (_, id) => tick(toggled(ids, id)),
    // Hands over the whole filtered list with this track as the start, so what plays next follows
    // the screen.
    play: track => void actions.play(shown, track.id),
    like: track => void actions.like('tracks', track),
    note: (_, id) => void actions.editNote(id),
    keep: track => void caching.save(track),
    export: (_, id) => void run(() => exporting.start(id)),
    cancelExport: exporting.cancel,
    // The list of one id matters: without a list, `clear` lets all kept files go.
    remove: (_, id) => void actions.clear([id]),
  };
  // The table is rebuilt on each render around the current ticks and list. Reading it through the
  // ref keeps `onAct` the same function for the rows, while a press still reaches the newest
  // state.
  const acts = useLatest(act);
  const onAct = useCallback(
    (action: SongAction, track: MusicTrack) => acts.current[action](track, String(track.id)),
    [acts],
  );

  // An open album turns the albums tab into a list of tracks.
  const albumsShown = tab === 'albums' && !album;
  // These two lists come from the library, so its loading and its errors concern them. The queue
  // and the kept files don't wait for it, and an open album has a load of its own.
  const ofStudio = tab === 'tracks' || albumsShown;
  const { error } = library;
  // In the downloaded tab this takes the place of the note: a file that is listed but missing from
  // `kept.ids` gets the text.
  const ended = (id: string) => (kept.ids.has(id) ? undefined : mt('leaveEnded'));
  const drawTrack = (track: MusicTrack) => {
    const id = String(track.id);
    return (
      <MusicTrackRow
        track={track}
        active={id === playing}
        starting={id === actions.starting}
        checked={ids.has(id)}
        liked={actions.likes('tracks', track)}
        note={tab === 'downloaded' ? ended(id) : library.notes[id]?.text}
        offline={kept.ids.has(id)}
        transfer={caching.transfers[id]}
        exporting={exporting.current?.id === id ? exporting.current.status : undefined}
        busy={busy}
        signedIn={userId > 0}
        kept={tab === 'downloaded'}
        onAct={onAct}
      />
    );
  };
  const keyOf = ({ id }: { id: number | string }) => String(id);
  // Both kinds of row are keyed by the id as text. The playing track goes along with a track list,
  // except for the queue.
  const rows = albumsShown
    ? rowsOf(albums, keyOf, item => (
        <AlbumRow
          album={item}
          liked
          busy={busy}
          onOpen={() => onLook({ album: item, query: '' })}
          onLike={() => void actions.like('albums', item)}
        />
      ))
    : { ...rowsOf(shown, keyOf, drawTrack), playing: tab === 'queue' ? undefined : playing };

  // The stale line needs rows to stand above; without them the same error fills the list's place
  // through `empty`.
  const head = (
    <>
      {album && (
        <Tool
          plain
          icon="chevron-left"
          label={`${mt('back')} · ${album.title}`}
          disabled={busy}
          onPress={() => onLook({ album: undefined, query: '' })}
        />
      )}
      <SongTools
        view={view}
        albums={albumsShown}
        shown={shown.length}
        ticked={chosen.length}
        stored={kept.stored}
        signedIn={userId > 0}
        busy={busy}
        saving={caching.batch?.working === true}
        onLook={onLook}
        onTickAll={() => tick(chosen.length === shown.length ? NONE : new Set(shown.map(keyOf)))}
        onPlay={() => void actions.play(chosen)}
        onKeep={() => void caching.cache(chosen)}
        onCollect={() => onCollect(chosen)}
        onClear={all => void actions.clear(all ? undefined : chosen.map(keyOf))}
      />
      <CacheBatchStatus state={caching.batch} onRetry={() => void caching.retry()} />
      {ofStudio && error && rows.count > 0 && (
        <StaleLine
          reason={library.offline ? mt('localOnly') : error}
          disabled={busy}
          onRetry={() => void library.reload()}
        />
      )}
    </>
  );
  // The order matters. A failed album load comes first, as the next check would take its missing
  // value for a load still under way. The library's loading comes before its error, so a retry
  // shows as waiting.
  const empty = () => {
    if (album && !inAlbum.value && inAlbum.failed && !inAlbum.loading)
      return <LoadFailed within reason={inAlbum.failed} onRetry={inAlbum.reload} />;
    if ((ofStudio && library.loading) || (album && !inAlbum.value)) return <Waiting />;
    if (ofStudio && error) return <LoadFailed within reason={error} onRetry={library.reload} />;
    return <Notice within icon="music" title={mt('empty')} />;
  };
  const { note } = actions;
  return {
    head,
    rows,
    empty: empty(),
    overlay: note && (
      <NoteEditor
        note={note}
        onSave={library.saveNote}
        onReload={() => library.loadNote(String(note.track_id))}
      />
    ),
  };
}
