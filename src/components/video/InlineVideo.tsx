import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { useVideo } from './useVideo';
import { VideoControls } from './VideoControls';
import { VideoPicture } from './VideoPicture';

/** A video among other content. */
export function InlineVideo({ uri, style }: { uri: string; style?: StyleProp<ViewStyle> }) {
  const navigation = useAppNavigation();
  const video = useVideo(uri);
  return (
    <View style={[styles.box, style]}>
      <VideoPicture video={video} style={styles.picture} />
      <VideoControls
        video={video}
        screen={{
          icon: 'maximize',
          label: '全屏',
          onPress: () => navigation.navigate('fullScreenVideo', { uri }),
        }}
        style={styles.controls}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', aspectRatio: 1 / 0.56, backgroundColor: '#000' },
  picture: { flex: 1 },
  controls: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(0,0,0,0.35)' },
});
