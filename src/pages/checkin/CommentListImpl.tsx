/*
 * Shows the shared floor page with its kind set to check-in.
 */
import { standardOptions } from '@/components/screenOptions';
import { FloorPage } from '../microblog/shared/FloorPage';

export const screenProps = { options: standardOptions() };

export default function CommentListImpl() {
  return <FloorPage kind="checkin" />;
}
