/*
 * Frames the messages of channel 3 as a screen for members; the frame doesn't scroll, since the
 * list inside it does.
 */
import { MembersOnly } from '@/components/MembersOnly';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { MessageList } from './MessageList';

export const screenProps = { options: standardOptions('系统消息') };

export default function SystemMessageScreen() {
  return (
    <ScreenFrame dark title="消息" scroll={false}>
      <MembersOnly>
        <MessageList channel={3} />
      </MembersOnly>
    </ScreenFrame>
  );
}
