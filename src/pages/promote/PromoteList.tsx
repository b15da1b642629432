/*
 * A route screen that shows the shared invitation list under its own title.
 */
import { standardOptions } from '@/components/screenOptions';
import { Invitations } from './shared/Invitations';

export const screenProps = { options: standardOptions() };

export default function PromoteList() {
  return <Invitations title="我的舞团" />;
}
