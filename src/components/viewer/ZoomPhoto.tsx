/*
 * Draws one picture at its place on the gallery's strip, with a spinner and a text until it has
 * loaded. The load event gives the picture's own size, which the photo on show hands to the shared
 * zoom. In return, that photo alone takes its transform from the zoom's values.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useDisplayImage } from '@/components/image/useDisplayImage';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { Zoom } from './useZoom';
import type { Size } from './zoom';

interface ZoomPhotoProps {
  uri: string;
  left: number;
  zoom: Zoom;
  /** The zoom is that of the picture on show. */
  isCurrent: boolean;
}

export function ZoomPhoto({ uri, left, zoom, isCurrent }: ZoomPhotoProps) {
  const view = useWindowDimensions();
  // `attempt` is the image's key: another value mounts a new image, which loads from the start.
  const { source, lost, attempt, onError } = useDisplayImage({ uri }, { ...view, resizeMode: 'contain' });
  const [size, setSize] = useState<Size>();
  const { scale, x, y, picture } = zoom;

  // The photos share one `picture`, so a neighbour must not write its size there. One that loaded
  // beforehand hands it over when it becomes current, as `isCurrent` runs the effect again.
  useEffect(() => {
    if (isCurrent && size) picture.set(size);
  }, [isCurrent, size, picture]);

  // Neighbours stay unmoved at scale 1; otherwise zooming one picture would enlarge those beside
  // it too.
  const zoomed = useAnimatedStyle(() => ({
    transform: isCurrent
      ? [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }]
      : [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.photo, { left, right: -left }, zoomed]}>
      <Image
        key={attempt}
        accessibilityLabel={isCurrent ? tx('图片') : ''}
        source={source}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onLoad={loaded => setSize({ width: loaded.source.width, height: loaded.source.height })}
        onError={onError}
      />
      {!size && !lost && <ActivityIndicator color={colors.white} />}
      {!size && <Text style={styles.text}>{lost ? '图片加载失败' : '加载中'}</Text>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The gestures are the gallery's, and a browser would drag the picture out of the page.
  photo: { alignItems: 'center', justifyContent: 'center', gap: 12, pointerEvents: 'none' },
  text: { color: colors.nightSecond, fontSize: 15 },
});
