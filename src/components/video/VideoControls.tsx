import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { clockText } from './clock';
import { SeekBar } from './SeekBar';
import type { Video } from './useVideo';

interface Props {
  video: Video;
  /** The button at the end: it opens the full screen, or leaves it. */
  screen: { icon: IconName; label: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
}

/** Play and pause, where the video is, and the way to the full screen and back. */
export function VideoControls({ video, screen, style }: Props) {
  const { playing, duration, toggle, seek } = video;
  // While the member pulls, it shows where they would let go.
  const [pulledTo, setPulledTo] = useState<number>();
  const time = pulledTo ?? video.time;
  return (
    <View style={[styles.bar, style]}>
      <ControlButton icon={playing ? 'pause' : 'play'} label={playing ? '暂停' : '播放'} onPress={toggle} />
      <Text style={styles.time}>{clockText(time)}</Text>
      <SeekBar
        time={time}
        duration={duration}
        onPull={setPulledTo}
        onSeek={seek}
        color={colors.brand}
        restColor="#D7D9D9"
        thumbColor={colors.white}
        style={styles.slider}
      />
      <Text style={styles.time}>{clockText(duration)}</Text>
      <ControlButton {...screen} />
    </View>
  );
}

const ControlButton = ({ icon, label, onPress }: Props['screen']) => (
  <Press accessibilityLabel={tx(label)} onPress={onPress} style={styles.button}>
    <LucideIcon name={icon} size={20} color={colors.white} />
  </Press>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  time: { color: colors.white, fontSize: 13, fontVariant: ['tabular-nums'] },
  slider: { flex: 1, marginHorizontal: 8 },
});
