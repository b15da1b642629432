import { useRef } from 'react';
import { Loaded } from '@/components/Loaded';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import type { MicroblogNote } from '@/services/notes';
import { CommentList } from './CommentList';
import type { NoteKind } from './families';
import { NoteView } from './NoteView';
import { SendBar } from './SendBar';
import { type Comments, useComments } from './useComments';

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
  const comments = useComments({ kind, noteId, pointedId });
  const { note } = comments;
  useAskBeforeLeaving(comments.bar.text !== '', comments.bar.sending);
  return (
    <ScreenFrame
      dark
      title="内容详情"
      scroll={false}
      footer={canSend && note.value && <SendBar {...comments.bar} label={sendLabel} />}
    >
      <Loaded load={note}>{value => <Content note={value} comments={comments} />}</Loaded>
    </ScreenFrame>
  );
}

function Content({ note, comments }: { note: MicroblogNote; comments: Comments }) {
  const { kind, beginAt, showFirst, pointedId } = comments;
  const scrolled = useRef(!pointedId);
  return (
    <CommentList
      comments={comments}
      header={
        <NoteView
          kind={kind}
          note={note}
          onChange={() => void comments.note.reload()}
          onComment={() => showFirst()}
          onCommentsAt={beginAt}
        />
      }
      onLoaded={() => {
        if (scrolled.current) return;
        scrolled.current = true;
        // The rows have to be drawn before they can be scrolled to.
        setTimeout(showFirst, 50);
      }}
    />
  );
}
