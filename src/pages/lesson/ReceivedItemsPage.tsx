/*
 * Shows the shared invitations view under the title for what was received.
 */
import { standardOptions } from '@/components/screenOptions';
import { Invitations } from '@/pages/promote/shared/Invitations';

export const screenProps = { options: standardOptions() };

export default function ReceivedItemsPage() {
  return <Invitations title="我收到的" />;
}
