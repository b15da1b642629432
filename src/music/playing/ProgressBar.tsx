import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { SeekBar } from '@/components/video/SeekBar';
import { colors } from '@/config/colors';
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

  return (
    <View>
      <SeekBar
        time={position}
        duration={length}
        onPull={setPulledTo}
        onSeek={to => void player.seekTo(to).catch(() => undefined)}
        color={colors.playing}
        restColor="rgba(255,255,255,0.22)"
        thumbColor={colors.playing}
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
