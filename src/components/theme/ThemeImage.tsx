/*
 * Shows a picture from its address, with a substitute for when that fails. Without an address the
 * substitute is drawn directly in the caller's style; otherwise `DisplayImage` does the loading
 * and is given the substitute as its `lostView`.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { DisplayImage, type ResizeMode } from '@/components/image/DisplayImage';
import failed from '@/images/fetchStatus/networkImageError.png';

interface ThemeImageProps {
  source?: { uri?: string } | null;
  resizeMode?: ResizeMode;
  style?: StyleProp<ImageStyle>;
  /** Shown where there is no picture or it can't be loaded. */
  errImg?: number;
  accessibilityLabel?: string;
}

export function ThemeImage({
  source,
  resizeMode = 'cover',
  style,
  errImg = failed,
  accessibilityLabel,
}: ThemeImageProps) {
  // A null source, a missing `uri` and an empty one all end here, so `DisplayImage` is only given
  // an address with something in it.
  if (!source?.uri) {
    return (
      <Image source={errImg} resizeMode={resizeMode} style={style} accessibilityLabel={accessibilityLabel} />
    );
  }
  return (
    <DisplayImage
      source={source}
      resizeMode={resizeMode}
      autoHeight={false}
      fadeIn
      style={StyleSheet.flatten(style) ?? {}}
      accessibilityLabel={accessibilityLabel}
      lostView={<StatusView image={errImg} />}
    />
  );
}

/**
 * Fits the whole substitute into 80% of a white box, whatever `resizeMode` the caller chose for
 * the picture.
 */
const StatusView = ({ image }: { image: number }) => (
  <View style={styles.status}>
    <Image source={image} resizeMode="contain" style={styles.statusImage} />
  </View>
);

const styles = StyleSheet.create({
  status: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  statusImage: { width: '80%', height: '80%' },
});
