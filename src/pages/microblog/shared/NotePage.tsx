import { useEffect, useRef } from 'react';
import { Loaded } from '@/components/Loaded';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useLoad } from '@/components/useLoad';
import type { MicroblogNote } from '@/services/notes';
import { useDispatch } from '@/store/hooks';
import { CommentList } from './CommentList';
import { type NoteKind, noteFamilies } from './families';
import { NoteView } from './NoteView';
import { SendBar } from './SendBar';
import { useComments } from './useComments';

interface Props {
  kind: NoteKind;
  noteId: number;
  /** The comment to which a message has pointed. */
  pointedId?: number;
  /** `false` for a talk that can only be read. */
  canSend?: boolean;
  sendLabel?: string;
}

/** A note with the comments on it. */
export function NotePage({ kind, noteId, pointedId, canSend = true, sendLabel }: Props) {
  const note = useLoad(signal => noteFamilies[kind].notes.info({ id: noteId }, { signal }), {
    subject: noteId,
    quiet: true,
  });
  const reload = () => void note.reload();
  const dispatch = useDispatch();
  // The lists that show it follow.
  useEffect(() => {
    if (kind === 'plain' && note.value) void dispatch({ type: 'microblogStorage/edit', payload: note.value });
  }, [kind, note.value, dispatch]);
  const comments = useComments({ kind, noteId, pointedId, onChange: reload });
  useAskBeforeLeaving(comments.bar.text !== '', comments.bar.sending);
  return (
    <ScreenFrame
      dark
      title="内容详情"
      scroll={false}
      footer={canSend && note.value && <SendBar {...comments.bar} label={sendLabel} />}
    >
      <Loaded load={note}>
        {value => <Content kind={kind} note={value} comments={comments} onChange={reload} />}
      </Loaded>
    </ScreenFrame>
  );
}

interface ContentProps {
  kind: NoteKind;
  note: MicroblogNote;
  comments: ReturnType<typeof useComments>;
  onChange: () => void;
}

function Content({ kind, note, comments, onChange }: ContentProps) {
  const { list, startsAt, count, pointedId } = comments;
  const scrolled = useRef(!pointedId);
  const showComments = (animated = true) =>
    list.current?.listView?.scrollToOffset({ offset: startsAt.current, animated });
  return (
    <CommentList
      comments={comments}
      header={
        <NoteView
          kind={kind}
          note={note}
          commentCount={count}
          onChange={onChange}
          onComment={() => showComments()}
          onCommentsAt={y => {
            startsAt.current = y;
          }}
        />
      }
      onLoaded={() => {
        if (scrolled.current) return;
        scrolled.current = true;
        // The rows have to be drawn before they can be scrolled to.
        setTimeout(showComments, 50);
      }}
    />
  );
}
