import type { ReactElement } from 'react';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import type { NoteComment } from '@/services/noteComments';
import { CommentRow } from './CommentRow';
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
  const { list, acts, readPage, kind, noteId, pointedId } = comments;
  const { answer, like, remove } = acts;
  const drawRow = ({ item }: { item: NoteComment }) => (
    <CommentRow
      comment={item}
      pointed={item.id === pointedId}
      acts={{ answer, like, remove }}
      onOpenFloor={() =>
        navigation.push(noteFamilies[kind].floorRoute, { microblog_id: noteId, comment_id: item.id })
      }
    />
  );
  return (
    <FlatListCom
      ref={list}
      onReturn
      service={readPage}
      renderItem={drawRow}
      ListHeaderComponent={header}
      emptyProps={{ source: emptyPicture, desc: '暂无评论' }}
      getNativeData={onLoaded}
    />
  );
}
