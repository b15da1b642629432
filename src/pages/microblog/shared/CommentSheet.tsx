import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/components/Sheet';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useLatest } from '@/utils/latest';
import { CommentList } from './CommentList';
import type { NoteKind } from './families';
import { SendBar } from './SendBar';
import { useComments } from './useComments';

export interface CommentSheetHandle {
  show: (noteId: number) => void;
}

interface Props {
  kind: NoteKind;
  /** The note has a comment more or less. */
  onChange?: (noteId: number) => void;
  ref?: Ref<CommentSheetHandle>;
}

/** The comments on a note over the screen that lists it. One of them serves a whole list: its `ref` opens it. */
export function CommentSheet({ kind, onChange, ref }: Props) {
  const [seen, setSeen] = useState<number[]>([]);
  const [current, setCurrent] = useState<number>();
  const [unsent, setUnsent] = useState<readonly number[]>([]);
  useAskBeforeLeaving(unsent.length > 0);
  useImperativeHandle(ref, () => ({
    show(id) {
      setSeen(notes => (notes.includes(id) ? notes : [...notes, id]));
      setCurrent(id);
    },
  }));
  return seen.map(noteId => (
    <NoteComments
      key={noteId}
      kind={kind}
      noteId={noteId}
      open={noteId === current}
      onClose={() => setCurrent(now => (now === noteId ? undefined : now))}
      onChange={() => onChange?.(noteId)}
      onUnsent={written =>
        setUnsent(notes => [...notes.filter(one => one !== noteId), ...(written ? [noteId] : [])])
      }
    />
  ));
}

interface NoteCommentsProps {
  kind: NoteKind;
  noteId: number;
  open: boolean;
  onClose: () => void;
  onChange: () => void;
  /** Something is written there that isn't sent yet, or no longer. */
  onUnsent: (written: boolean) => void;
}

/** It outlives the sheet, so that what the member was writing is there when they open the same note again. */
function NoteComments({ kind, noteId, open, onClose, onChange, onUnsent }: NoteCommentsProps) {
  const comments = useComments({ kind, noteId, onChange });
  const written = comments.bar.text !== '';
  const latest = useLatest(onUnsent);
  useEffect(() => latest.current(written), [latest, written]);
  return (
    <Sheet open={open} title={`共${comments.count}条评论`} height="76%" onClose={onClose}>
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
