import { useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { NotePage } from '../microblog/shared/NotePage';

export const screenProps = { options: standardOptions() };

export default function CheckinNote() {
  const { id, current_comment_id } = useRouteParams<'checkin/microblogDetail'>();
  return <NotePage key={id} kind="checkin" noteId={id} pointedId={current_comment_id} />;
}
