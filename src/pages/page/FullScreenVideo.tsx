/*
 * Plays one video over the whole screen, starting from the position and play state that the route
 * hands over. A single video object from useVideo goes to both the picture and the controls, so
 * the buttons act on what is seen. The minimize button and the arrow at the top both go back.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedStatusBar } from '@/components/header/SystemBarsProvider';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack, useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { standardOptions } from '@/components/screenOptions';
import { useVideo } from '@/components/video/useVideo';
import { VideoControls } from '@/components/video/VideoControls';
import { VideoPicture } from '@/components/video/VideoPicture';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

export const screenProps = { options: standardOptions() };

/** One video over the whole screen. */
export default function FullScreenVideo() {
  const { uri, time, playing } = useParams<'fullScreenVideo'>();
  const goBack = useGoBack();
  // The bottom inset keeps the controls clear of the system's gesture area, and the top one puts
  // the arrow below the status bar.
  const { top, bottom } = useSafeAreaInsets();
  const video = useVideo(uri, { time, playing });
  useFocusedStatusBar({ barStyle: 'light-content', backgroundColor: '#000', title: '视频' });
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <VideoPicture video={video} style={styles.picture} />
      <VideoControls
        video={video}
        screen={{ icon: 'minimize', label: '退出全屏', onPress: goBack }}
        style={styles.controls}
      />
      <Press accessibilityLabel={tx('返回')} onPress={goBack} style={[styles.back, { top }]}>
        <LucideIcon name="left" size={24} color={colors.white} />
      </Press>
    </View>
  );
}

/**
 * The arrow is taken out of the layout, so it takes no height from the picture, and being drawn
 * last it lies above it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  picture: { flex: 1 },
  controls: { paddingVertical: 8 },
  back: {
    position: 'absolute',
    left: 8,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
