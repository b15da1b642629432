/*
 * Passes the route's parameters on to `NotePage` for a plain note. The id is also the key, so
 * another note gets a fresh page without the state of the one before.
 */
import { useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { NotePage } from './shared/NotePage';

export const screenProps = { options: standardOptions('回复') };

/** A note of the community with its comments. */
export default function MicroblogCommentListScreen() {
  const { id, current_comment_id, sendVisible } = useParams<'microblog/comment/list'>();
  return (
    <NotePage
      key={id}
      kind="plain"
      noteId={id}
      pointedId={current_comment_id}
      canSend={sendVisible}
      sendLabel="评价"
    />
  );
}
