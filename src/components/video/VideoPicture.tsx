import { VideoView } from 'expo-video';
import { type ComponentProps, type RefCallback, useState } from 'react';
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useReconnect } from '@/components/useReconnect';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { Video } from './useVideo';

interface Props {
  video: Video;
  /** Is given the view, which can show the same video, as it plays, over the whole screen. */
  view?: RefCallback<unknown>;
  onFull?: (full: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export interface FullScreenView {
  enterFullscreen: () => Promise<void>;
  exitFullscreen: () => Promise<void>;
}

/** The library's types don't tell it of the browser's view. */
export const canFillScreen = (view: unknown): view is FullScreenView =>
  typeof view === 'object' && view !== null && 'enterFullscreen' in view;

/** An iPhone would not turn an app that stands upright. */
const fullScreen = {
  enable: true,
  orientation: Platform.OS === 'android' ? 'landscape' : 'default',
} as const;

/** The picture of a video, with what the member can do in its middle: play it, or load it again. */
export function VideoPicture({ video, view, onFull, style }: Props) {
  // A browser's view has to be drawn when its player's source changes, or a later drawing loads the video anew.
  'use no memo';
  const [isFull, setFull] = useState(false);
  useReconnect(video.failed, video.retry);
  const turn = (full: boolean) => {
    setFull(full);
    onFull?.(full);
  };
  return (
    <View style={[styles.ground, style]}>
      <VideoView
        ref={view}
        // In the browser it is of the browser's class, which the hook's type doesn't tell.
        player={video.player as ComponentProps<typeof VideoView>['player']}
        nativeControls={isFull}
        fullscreenOptions={fullScreen}
        onFullscreenEnter={() => turn(true)}
        onFullscreenExit={() => turn(false)}
        contentFit="contain"
        style={styles.picture}
      />
      <View style={styles.middle}>
        <Middle video={video} />
      </View>
    </View>
  );
}

function Middle({ video }: { video: Video }) {
  const { playing, loading, failed, toggle, retry } = video;
  if (failed) {
    return (
      <Press onPress={retry} style={styles.failed}>
        <LucideIcon name="refresh-cw" size={18} color={colors.white} />
        <Text style={styles.text}>视频加载失败，点按重试</Text>
      </Press>
    );
  }
  if (playing) return loading && <ActivityIndicator color={colors.white} />;
  return (
    <Press accessibilityLabel={tx('播放视频')} onPress={toggle} style={styles.play}>
      <LucideIcon name="play" size={26} color={colors.white} fill={colors.white} />
    </Press>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: '#000' },
  picture: { width: '100%', height: '100%' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  play: {
    width: 60,
    height: 60,
    paddingLeft: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  failed: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  text: { color: colors.white, fontSize: 14 },
});
