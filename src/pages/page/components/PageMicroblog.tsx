/*
 * Lists community notes, where both a tap and the comment button open the note's own screen.
 * Loaded notes go to the block and to the store; edits and deletions come back as events and are
 * written into the block's payload. On return from a note, its comment count is fetched and sent
 * to the store, from where it reaches the rows in the same way.
 */
import { memo, useEffect, useRef } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useReturn } from '@/components/useReturn';
import { noteEvents, readNotes } from '@/models/shared/noteCache';
import { NoteCard } from '@/pages/microblog/shared/NoteCard';
import { useLike } from '@/pages/microblog/shared/useLike';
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
export default function PageMicroblog(props: Props) {
  const { notes, like, open } = useNotes(props);
  // Like and open are handed down as they are; each Note binds its own id to open.
  const drawNote = (note: MicroblogNote) => <Note note={note} like={like} open={open} />;
  return <Rows wide rows={notes} draw={drawNote} />;
}

interface NoteProps extends Pick<ReturnType<typeof useNotes>, 'like' | 'open'> {
  note: MicroblogNote;
}

/** Notes that stand are not drawn again when further ones come. */
const Note = memo(function Note({ note, like, open }: NoteProps) {
  return <NoteCard note={note} onLike={like} onOpen={() => open(note.id)} onComment={() => open(note.id)} />;
});

/** What changes in a note goes through the phone's copy of it, so that all lists that show it change together. */
function useNotes(props: Props) {
  const dispatch = useDispatch();
  // Gives the listeners below the current props, although they are set up only once.
  const latest = useLatest(props);

  const load = async (query?: PagingQuery) => {
    // Only a reply that succeeded is stored, yet useOwnRows gets it in any case and so learns of
    // failures too.
    const reply = await microblogService.list(query);
    if (succeeded(reply)) {
      void dispatch({ type: 'microblogStorage/add', payload: listOf(reply.result.list) });
    }
    return reply;
  };
  const notes = useOwnRows(props, load);

  useEffect(() => {
    // Rewrites the rows that are named and keeps the others as the same objects. For an edit, next
    // returns the cached note; for a deletion it returns an empty array, which flatMap drops from
    // the list.
    const change = (ids: (number | string)[], next: (note: MicroblogNote) => MicroblogNote[]) => {
      const { read, onChange } = latest.current;
      // Read at the time of the write, so rows that were added since the last render are not lost.
      const payload = read();
      const rows = listOf(payload.data);
      const changed = new Set(ids.map(String));
      // Event ids may be strings where the note has a number; as strings, 12 and "12" match.
      const isChanged = ({ id }: MicroblogNote) => changed.has(String(id));
      // Stops before onChange if none of the rows is concerned, as events also name notes that
      // only other lists show.
      if (payload.isRequest === undefined || !rows.some(isChanged)) return;
      onChange({ ...payload, data: rows.flatMap(note => (isChanged(note) ? next(note) : [note])) });
    };
    const stops = [
      noteEvents.edit.listen(async ({ ids }) => {
        // The event carries only ids, so the changed notes are read from the cache. The row's own
        // note stays if the cache has none for it.
        const cached = await readNotes();
        change(ids, note => [cached[note.id] ?? note]);
      }),
      noteEvents.del.listen(({ ids }) => change(ids, () => [])),
    ];
    // Stops both listeners when the block goes, so that later events no longer write to it.
    return () => {
      for (const stop of stops) stop();
    };
  }, [latest]);

  // The payload holds the like state and count as the card showed them. A refusal is told with the
  // reason from the reply.
  const like = useLike(async ({ id, is_favorit, favorit_number }: MicroblogNote) => {
    const callback = (reply: ApiResponse) => {
      if (!succeeded(reply)) toasts.info(reasonOf(reply));
    };
    await dispatch({
      type: 'microblog/changeFavoritState',
      payload: { id, is_favorit, favorit_number },
      callback,
    });
  });

  const navigation = useAppNavigation();
  // A ref, not state: nothing that is drawn depends on it, so setting it causes no render.
  const opened = useRef<number>(undefined);
  const open = (id: number) => {
    // Set before the push, so that the id is there whenever the member comes back.
    opened.current = id;
    navigation.push('microblog/comment/list', { id });
  };
  // A comment may have been on its way as the member left.
  useReturn(async () => {
    // Nothing has been opened from this block yet, so there is no count to bring up to date.
    if (!opened.current) return;
    // The id stays in the ref afterwards, so a later return asks for the same note again until
    // another is opened.
    const reply = await microblogService.info({ id: opened.current });
    // A failure is not told: the member didn't ask for this request, and the old count stays.
    if (!succeeded(reply)) return;
    // Here they may have liked the note meanwhile.
    const { id, comment_number } = reply.result;
    // Sends the count alone with the id, so the like state from the reply can't replace a newer
    // one here.
    void dispatch({ type: 'microblogStorage/edit', payload: { id, comment_number } });
  });
  return { notes, like, open };
}
