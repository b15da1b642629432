import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/components/Sheet';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import type { MicroblogNote } from '@/services/notes';
import { useLatest } from '@/utils/latest';
import { CommentList } from './CommentList';
import { SendBar } from './SendBar';
import { useComments } from './useComments';

export interface CommentSheetHandle {
  show: (note: MicroblogNote) => void;
}

interface Props {
  /** Tells how many comments a note has now. */
  onCount?: (id: number, count: number) => void;
  ref?: Ref<CommentSheetHandle>;
}

/** The comments on a check-in note over the screen that lists it. One of them serves a whole list: its `ref` opens it. */
export function CommentSheet({ onCount, ref }: Props) {
  const [seen, setSeen] = useState<MicroblogNote[]>([]);
  const [current, setCurrent] = useState<number>();
  const [unsent, setUnsent] = useState<readonly number[]>([]);
  useAskBeforeLeaving(unsent.length > 0);
  useImperativeHandle(ref, () => ({
    show(note) {
      setSeen(notes => [...notes.filter(({ id }) => id !== note.id), note]);
      setCurrent(note.id);
    },
  }));
  return seen.map(note => (
    <NoteComments
      key={note.id}
      listed={note}
      open={note.id === current}
      last={note === seen.at(-1)}
      onClose={() => setCurrent(now => (now === note.id ? undefined : now))}
      onCount={onCount}
      onUnsent={written =>
        setUnsent(notes => [...notes.filter(one => one !== note.id), ...(written ? [note.id] : [])])
      }
    />
  ));
}

interface NoteCommentsProps extends Pick<Props, 'onCount'> {
  listed: MicroblogNote;
  open: boolean;
  /** The member has looked at no other since. */
  last: boolean;
  onClose: () => void;
  /** Something is written there that isn't sent yet, or no longer. */
  onUnsent: (written: boolean) => void;
}

/** It outlives the sheet, so that what the member was writing is there when they open the same note again. */
function NoteComments({ listed, open, last, onClose, onCount, onUnsent }: NoteCommentsProps) {
  // The sheet closes as the member goes on to a comment's own screen, where they may reply.
  const comments = useComments({ kind: 'checkin', noteId: listed.id, listed, onReturn: last, onCount });
  const count = comments.note.value?.comment_number ?? 0;
  const written = comments.bar.text !== '';
  const latest = useLatest(onUnsent);
  useEffect(() => latest.current(written), [latest, written]);
  const close = () => {
    comments.bar.onBlur();
    onClose();
  };
  return (
    <Sheet open={open} title={`共${count}条评论`} height="76%" onClose={close}>
      <View style={styles.list}>
        <CommentList comments={comments} />
      </View>
      <View style={styles.bar}>
        <SendBar {...comments.bar} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  bar: { paddingLeft: 16, paddingRight: 8, paddingVertical: 8 },
});
