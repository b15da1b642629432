/*
 * Lists community notes with likes, comments and blocking. Notes that are loaded go both to the
 * block and to the store; later edits and deletions come back as events, and these rewrite the
 * block's payload. Likes and blocking are therefore only dispatched here, and the rows change when
 * the events name their ids. One comment sheet serves all the notes.
 */
import { memo, type RefObject, useEffect, useRef } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWriteEach } from '@/components/useWrite';
import { noteEvents, readNotes } from '@/models/shared/noteCache';
import { CommentSheet, type CommentSheetHandle } from '@/pages/microblog/shared/CommentSheet';
import { NoteCard } from '@/pages/microblog/shared/NoteCard';
import { type MicroblogNote, microblogService } from '@/services/notes';
import type { PagingQuery } from '@/store/held';
import { useDispatch } from '@/store/hooks';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import { listOf } from '@/utils/listOf';
import { toasts } from '@/utils/toasts';
import type { PageWidgetProps } from '../renderer/contract';
import { Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

type Props = PageWidgetProps<RowOptions, MicroblogNote[]>;

/** Notes of the community. */
export default function Notes(props: Props) {
  const { notes, like, drop } = useNotes(props);
  const sheet = useRef<CommentSheetHandle>(null);
  // The sheet's ref is passed on rather than its handle, as the handle is not there until the
  // sheet is mounted.
  const drawNote = (note: MicroblogNote) => <Note note={note} like={like} drop={drop} sheet={sheet} />;
  return (
    <>
      <Rows wide rows={notes} draw={drawNote} />
      <CommentSheet ref={sheet} kind="plain" />
    </>
  );
}

/**
 * Typed from what useNotes returns, so a change to either function there shows up here.
 */
interface NoteProps extends Pick<ReturnType<typeof useNotes>, 'like' | 'drop'> {
  note: MicroblogNote;
  sheet: RefObject<CommentSheetHandle | null>;
}

/** Notes that stand are not drawn again when further ones come. */
const Note = memo(function Note({ note, like, drop, sheet }: NoteProps) {
  const navigation = useAppNavigation();
  return (
    <NoteCard
      note={note}
      onLike={like}
      onOpen={() => navigation.push('microblog/comment/list', { id: note.id })}
      onComment={() => sheet.current?.show(note)}
      onBlocked={what => drop(one => (what === 'author' ? one.user_id === note.user_id : one.id === note.id))}
    />
  );
});

/** What changes in a note goes through the phone's copy of it, so that all lists that show it change together. */
function useNotes(props: Props) {
  const dispatch = useDispatch();
  const ensureLogin = useEnsureLogin();
  const latest = useLatest(props);

  const load = async (query?: PagingQuery) => {
    // The reply goes back to useOwnRows unchanged, failed or not. Storing the notes is not
    // awaited, so it doesn't hold up the rows.
    const reply = await microblogService.list(query);
    if (succeeded(reply)) {
      void dispatch({ type: 'microblogStorage/add', payload: listOf(reply.result.list) });
    }
    return reply;
  };
  const notes = useOwnRows(props, load);

  useEffect(() => {
    // next says what becomes of a note that is named: one note in the array replaces it, an empty
    // array removes it. With rows 5, 7 and 9, deleting 7 leaves 5 and 9.
    const change = (ids: (number | string)[], next: (note: MicroblogNote) => MicroblogNote[]) => {
      // Taken from latest at the time of the event: the listeners are set up once by the effect
      // and would otherwise keep the props of that render.
      const { read, onChange } = latest.current;
      const payload = read();
      const rows = listOf(payload.data);
      // Ids come as numbers or strings, so both sides are compared as strings: 7 and "7" are the
      // same note.
      const changed = new Set(ids.map(String));
      const isChanged = ({ id }: MicroblogNote) => changed.has(String(id));
      // Without a named note among the rows, nothing is written, which spares the page a change. A
      // payload whose isRequest is undefined is left alone as well.
      if (payload.isRequest === undefined || !rows.some(isChanged)) return;
      onChange({ ...payload, data: rows.flatMap(note => (isChanged(note) ? next(note) : [note])) });
    };
    const stops = [
      noteEvents.edit.listen(async ({ ids }) => {
        // Awaited before change reads the payload, so no rows from before the wait are written
        // back. A note that the cache lacks stays as it is.
        const cached = await readNotes();
        change(ids, note => [cached[note.id] ?? note]);
      }),
      noteEvents.del.listen(({ ids }) => change(ids, () => [])),
    ];
    // Both listeners have to go with the block, or they would go on writing to the payload of one
    // that is no longer there.
    return () => {
      for (const stop of stops) stop();
    };
  }, [latest]);

  // Sends the like state as it is shown now, not the one that is wanted. A failure is told with
  // its reason through the callback.
  const toggle = useWriteEach(async (id, shown: Pick<MicroblogNote, 'is_favorit' | 'favorit_number'>) => {
    const callback = (reply: ApiResponse) => {
      if (!succeeded(reply)) toasts.info(reasonOf(reply));
    };
    await dispatch({ type: 'microblog/changeFavoritState', payload: { id, ...shown }, callback });
  });
  return {
    notes,
    // Without a login, ensureLogin returns false and nothing is sent.
    like({ id, is_favorit, favorit_number }: MicroblogNote) {
      if (ensureLogin()) void toggle(id, { is_favorit, favorit_number });
    },
    drop(gone: (note: MicroblogNote) => boolean) {
      // Blocking an author picks every note by that user_id among the rows here, hiding a note
      // just the one. The rows are not touched directly: they leave once the deletion event names
      // their ids.
      const ids = listOf(latest.current.read().data)
        .filter(gone)
        .map(({ id }) => id);
      void dispatch({ type: 'microblogStorage/del', payload: { ids } });
    },
  };
}
