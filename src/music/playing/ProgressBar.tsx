import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { formatSeconds } from '@/utils/formatSeconds';
import { player } from '../player';
import { progressOf } from './progress';
import { usePlayback } from './usePlayback';

/** Where the track is. While the member pulls, it shows where they would let go. */
export function ProgressBar() {
  const length = usePlayback(playback => progressOf(playback).length);
  const reached = usePlayback(playback => Math.floor(progressOf(playback).position));
  const [pulledTo, setPulledTo] = useState<number>();
  const position = pulledTo ?? reached;

  function release(to: number) {
    setPulledTo(undefined);
    if (length > 0) void player.seekTo(to).catch(() => undefined);
  }

  return (
    <View>
      <Slider
        accessibilityLabel={tx('播放进度')}
        disabled={length === 0}
        minimumValue={0}
        maximumValue={Math.max(length, position, 1)}
        value={position}
        onValueChange={value => pulledTo !== undefined && setPulledTo(value)}
        onSlidingStart={setPulledTo}
        onSlidingComplete={release}
        minimumTrackTintColor={colors.playing}
        maximumTrackTintColor="rgba(255,255,255,0.22)"
        thumbTintColor={colors.playing}
        style={styles.slider}
      />
      <View style={styles.times}>
        <Text style={styles.time}>{formatSeconds(position)}</Text>
        <Text style={styles.time}>
          {length > 0 ? `-${formatSeconds(Math.max(0, length - position))}` : '--:--'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 32 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { color: colors.nightSecond, fontSize: 12, fontVariant: ['tabular-nums'] },
});
