import { type DimensionValue, Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import missing from '@/images/fetchStatus/imageUnFocused.png';
import { DisplayImage, type ResizeMode } from './DisplayImage';

interface ImageCacheProps {
  source?: { uri?: string } | null;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  /** Takes the height from the picture's proportions. */
  autoHeight?: boolean;
  onLoad?: (size: { width: DimensionValue; height: number }) => void;
  /** Shown where there is no address. */
  errImg?: number;
  accessibilityLabel?: string;
}

/** A remote picture at its layout size. For pictures packed with the app take `FastImage`. */
export function ImageCache({
  source,
  style,
  resizeMode = 'cover',
  autoHeight = false,
  onLoad,
  errImg = missing,
  accessibilityLabel,
}: ImageCacheProps) {
  if (!source?.uri) {
    return (
      <Image source={errImg} style={style} resizeMode={resizeMode} accessibilityLabel={accessibilityLabel} />
    );
  }
  return (
    <DisplayImage
      source={source}
      style={StyleSheet.flatten(style) ?? {}}
      resizeMode={resizeMode}
      autoHeight={autoHeight}
      accessibilityLabel={accessibilityLabel}
      onSize={({ width, height }) => onLoad?.({ width, height })}
    />
  );
}
