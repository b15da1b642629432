import { type NoteKind, noteFamilies } from './families';
import { useTalk } from './useTalk';

const FIRST_REPLIES = 3;

interface Options {
  kind: NoteKind;
  noteId: number;
  /** The comment to which a message pointed: it comes first. */
  pointedId?: number;
  onChange?: () => void;
}

/** The comments on a note. Its `list` goes to `CommentList`, its `bar` to `SendBar`. */
export function useComments({ kind, noteId, pointedId, onChange }: Options) {
  const { comments, countsReplies } = noteFamilies[kind];
  const talk = useTalk({
    kind,
    noteId,
    onChange,
    readRow: id => comments.list({ ids: [id], sub_rows: FIRST_REPLIES }),
  });
  return {
    ...talk,
    kind,
    noteId,
    pointedId,
    async readPage(query: { page?: number; rows?: number }) {
      const reply = await comments.list({
        ...query,
        microblog_id: noteId,
        sub_rows: FIRST_REPLIES,
        ...(pointedId && { sort_id: pointedId }),
      });
      const { comment_total_number, total_number } = reply.result ?? {};
      const total = countsReplies ? comment_total_number : total_number;
      if (total !== undefined) talk.setCount(total);
      return reply;
    },
  };
}

export type Comments = ReturnType<typeof useComments>;
