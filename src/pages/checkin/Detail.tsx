import { useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { NotePage } from '../microblog/shared/NotePage';

export const screenProps = { options: standardOptions() };

/** A note of a check-in group with its comments. */
export default function Detail() {
  const { id, current_comment_id } = useParams<'checkin/microblogDetail'>();
  return <NotePage key={id} kind="checkin" noteId={id} pointedId={current_comment_id} />;
}
