/*
 * Shows an empty box in place of a video that is out of view and was not yet played, and otherwise
 * the player with its controls. The player tells its parent once playing has begun, and from then
 * on it stays mounted even when hidden.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { useVideo } from './useVideo';
import { VideoControls } from './VideoControls';
import { VideoPicture } from './VideoPicture';

interface Props {
  uri: string;
  /** Out of view: what has not been played is not loaded. */
  hidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A video among other content. */
export function InlineVideo({ uri, hidden = false, style }: Props) {
  // Goes from false to true and not back, so a begun video keeps its player and its place when it
  // leaves the view.
  const [begun, setBegun] = useState(false);
  if (hidden && !begun) return <View style={[styles.box, style]} />;
  return <Player uri={uri} style={style} onBegin={setBegun} />;
}

interface PlayerProps extends Omit<Props, 'hidden'> {
  onBegin: (begun: true) => void;
}

function Player({ uri, style, onBegin }: PlayerProps) {
  const navigation = useAppNavigation();
  const video = useVideo(uri);
  // The time counts too, so a video paused at 5 seconds is still begun.
  const begun = video.playing || video.time > 0;
  useEffect(() => {
    if (begun) onBegin(true);
  }, [begun, onBegin]);
  return (
    <View style={[styles.box, style]}>
      <VideoPicture video={video} style={styles.picture} />
      <VideoControls
        video={video}
        screen={{
          icon: 'maximize',
          label: '全屏',
          onPress() {
            // Paused before the other screen opens, as this player can stay mounted beneath it and
            // would play on.
            video.player.pause();
            navigation.navigate('fullScreenVideo', { uri, time: video.time, playing: video.playing });
          },
        }}
        style={styles.controls}
      />
    </View>
  );
}

/**
 * The height is 0.56 of the width: a box 300 wide is 168 high, before and after the player is
 * there.
 */
const styles = StyleSheet.create({
  box: { width: '100%', aspectRatio: 1 / 0.56, backgroundColor: '#000' },
  picture: { flex: 1 },
  controls: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(0,0,0,0.35)' },
});
