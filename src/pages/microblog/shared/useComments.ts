import { useEffect } from 'react';
import { useLoad } from '@/components/useLoad';
import type { MicroblogNote } from '@/services/notes';
import { useDispatch } from '@/store/hooks';
import { useLatest } from '@/utils/latest';
import { type NoteKind, noteFamilies } from './families';
import { useTalk } from './useTalk';

const FIRST_REPLIES = 3;

interface Options {
  kind: NoteKind;
  noteId: number;
  /** The note as a list has it. */
  listed?: MicroblogNote;
  /** The comment to which a message pointed: it comes first. */
  pointedId?: number;
  /** The note is read again when the member comes back to the screen. */
  onReturn?: boolean;
  onCount?: (id: number, count: number) => void;
}

/**
 * A note and the comments on it. Its `list` goes to `CommentList`, its `bar` to `SendBar`. The note says how many
 * comments there are, replies among them, wherever they are counted.
 */
export function useComments({ kind, noteId, listed, pointedId, onReturn = true, onCount }: Options) {
  const { notes, comments } = noteFamilies[kind];
  const note = useLoad(signal => notes.info({ id: noteId }, { signal }), {
    subject: listed ?? noteId,
    initial: listed,
    onReturn,
    quiet: true,
  });
  const dispatch = useDispatch();
  const tell = useLatest(onCount);
  const { value } = note;
  useEffect(() => {
    if (!value || value === listed) return;
    if (kind === 'plain') void dispatch({ type: 'microblogStorage/edit', payload: value });
    tell.current?.(value.id, value.comment_number);
  }, [kind, value, listed, dispatch, tell]);

  const talk = useTalk({
    kind,
    noteId,
    onChange: () => void note.reload(),
    readRow: id => comments.list({ ids: [id], sub_rows: FIRST_REPLIES }),
  });
  return {
    ...talk,
    kind,
    note,
    noteId,
    pointedId,
    readPage: (query: { page?: number; rows?: number }) =>
      comments.list({
        ...query,
        microblog_id: noteId,
        sub_rows: FIRST_REPLIES,
        ...(pointedId && { sort_id: pointedId }),
      }),
  };
}

export type Comments = ReturnType<typeof useComments>;
