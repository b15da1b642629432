import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';
import { toasts } from '@/utils/toasts';
import { player } from '../player';
import { ProgressBar } from './ProgressBar';
import { SpeedButton } from './SpeedButton';
import { TrackHead } from './TrackHead';
import { Transport } from './Transport';
import { togglePlayback } from './transport';
import { usePlayback } from './usePlayback';

interface Props {
  userId: number;
  /** Why nothing plays. */
  message?: string;
}

/** What plays, how far it is, and all that the member can do with it. */
export function PlayerPanel({ userId, message }: Props) {
  const track = usePlayback(playback => playback.track);
  const failed = usePlayback(({ state }) => state === 'failed');
  const told = message || (failed && '音频加载失败，请稍后重试');

  const toggle = () =>
    void togglePlayback(userId).catch((error: unknown) =>
      toasts.fail(error instanceof Error ? error.message : '音频操作失败，请稍后重试'),
    );

  return (
    <View style={styles.panel}>
      <TrackHead title={track?.title} artist={track?.artist}>
        <SpeedButton userId={userId} />
      </TrackHead>
      <ProgressBar />
      {told && (
        <Text role="alert" style={styles.message}>
          {told}
        </Text>
      )}
      <Transport onToggle={toggle} onNext={() => player.next()} />
    </View>
  );
}

const styles = StyleSheet.create({
  // What scrolls beneath it stays hidden.
  panel: {
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 16,
    backgroundColor: primaryBackgroundColor,
  },
  message: { color: colors.playing, fontSize: 13, textAlign: 'center' },
});
