import { type ReactElement, useRef } from 'react';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { useReturn } from '@/components/useReturn';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import type { NoteComment } from '@/services/noteComments';
import { CommentListItem } from './CommentListItem';
import { noteFamilies } from './families';
import type { Comments } from './useComments';

interface Props {
  comments: Comments;
  /** Stands above the comments and scrolls with them. */
  header?: ReactElement;
  /** The first comments are there. */
  onLoaded?: () => void;
}

/** The comments on a note, page by page. */
export function CommentList({ comments, header, onLoaded }: Props) {
  const navigation = useAppNavigation();
  const { list, acts, readPage, refreshRow, kind, noteId, pointedId } = comments;
  const { answer, like, remove } = acts;
  /** The comment whose replies the member has gone to see: back from them, the thousand others are as they were. */
  const floor = useRef<number>(undefined);
  useReturn(() => {
    const id = floor.current;
    floor.current = undefined;
    return id ? refreshRow(id) : list.current?.reread();
  });
  const drawRow = ({ item }: { item: NoteComment }) => (
    <CommentListItem
      comment={item}
      pointed={item.id === pointedId}
      acts={{ answer, like, remove, brief: kind === 'plain' }}
      onOpenFloor={({ id }) => {
        floor.current = id;
        navigation.push(noteFamilies[kind].floorRoute, { microblog_id: noteId, comment_id: id });
      }}
    />
  );
  return (
    <FlatListCom
      ref={list}
      service={readPage}
      renderItem={drawRow}
      ListHeaderComponent={header}
      emptyProps={{ source: emptyPicture, desc: '暂无评论' }}
      getNativeData={onLoaded}
    />
  );
}
