import { Platform } from 'react-native';
import missing from '@/images/fetchStatus/imageUnFocused.png';
import { Picture, type PictureProps } from './Picture';
import type { ImageSource } from './useDisplayImage';

interface FastImageProps extends PictureProps {
  source: ImageSource;
  /** Takes the height from the picture's proportions; `onLoad` then gives it. */
  autoHeight?: boolean;
  onLoad?: (size: { width: number; height: number }) => void;
  /** For rows far from the view: Android keeps their place and drops their picture. */
  hidden?: boolean;
  /** Fades in once loaded. */
  animated?: boolean;
}

function isMissing(source: ImageSource): boolean {
  if (typeof source !== 'object') return source === undefined;
  // Some of the studio's records have null for an address.
  return !source || (source.uri !== undefined && !source.uri?.includes('http'));
}

/** A remote picture at its layout size, or one packed with the app. */
export const ThemeFastImage = ({
  source,
  autoHeight = false,
  onLoad,
  hidden = false,
  animated = false,
  errImg = missing,
  ...rest
}: FastImageProps) => (
  <Picture
    {...rest}
    source={source}
    missing={isMissing(source)}
    errImg={errImg}
    autoHeight={autoHeight}
    fadeIn={animated}
    hidden={hidden && Platform.OS === 'android'}
    onSize={({ layoutWidth, height }) => autoHeight && onLoad?.({ width: layoutWidth, height })}
  />
);
