import { Image, type ImageStyle, Platform, type StyleProp, StyleSheet } from 'react-native';
import missing from '@/images/fetchStatus/imageUnFocused.png';
import { DisplayImage, type ResizeMode } from './DisplayImage';
import type { ImageSource } from './useDisplayImage';

interface FastImageProps {
  source: ImageSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  /** Takes the height from the picture's proportions; `onLoad` then gives it. */
  autoHeight?: boolean;
  onLoad?: (size: { width: number; height: number }) => void;
  /** For rows far from the view: Android keeps their place and drops their picture. */
  hidden?: boolean;
  /** Fades in once loaded. */
  animated?: boolean;
  /** Shown where there is no address. */
  errImg?: number;
  accessibilityLabel?: string;
}

function isMissing(source: ImageSource): boolean {
  if (typeof source !== 'object') return source === undefined;
  return !source || (source.uri !== undefined && !source.uri.split('http')[1]);
}

/** A remote picture at its layout size, or one packed with the app. */
export function ThemeFastImage({
  source,
  style,
  resizeMode = 'cover',
  autoHeight = false,
  onLoad,
  hidden = false,
  animated = false,
  errImg = missing,
  accessibilityLabel,
}: FastImageProps) {
  if (isMissing(source)) {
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
      fadeIn={animated}
      hidden={hidden && Platform.OS === 'android'}
      accessibilityLabel={accessibilityLabel}
      onSize={({ layoutWidth, height }) => autoHeight && onLoad?.({ width: layoutWidth, height })}
    />
  );
}
