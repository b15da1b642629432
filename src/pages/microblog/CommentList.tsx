/*
 * Shows a comment's replies through `FloorPage`, set to plain notes.
 */
import { standardOptions } from '@/components/screenOptions';
import { FloorPage } from './shared/FloorPage';

export const screenProps = { options: standardOptions() };

export default function CommentList() {
  return <FloorPage kind="plain" />;
}
