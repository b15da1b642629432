import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { DisplayImage, type DisplayImageProps, type ResizeMode } from './DisplayImage';

export interface PictureProps {
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  accessibilityLabel?: string;
  /** Shown where there is no address. */
  errImg?: number;
}

type Props = PictureProps &
  Required<Pick<PictureProps, 'errImg'>> &
  Omit<DisplayImageProps, 'style' | 'resizeMode' | 'autoHeight'> & {
    missing: boolean;
    /** Takes the height from the picture's proportions. */
    autoHeight?: boolean;
  };

/** A remote picture at its layout size, or one of the app's own where there is none. */
export function Picture({
  missing,
  errImg,
  resizeMode = 'cover',
  autoHeight = false,
  style,
  ...rest
}: Props) {
  if (missing) {
    const { accessibilityLabel } = rest;
    return (
      <Image source={errImg} style={style} resizeMode={resizeMode} accessibilityLabel={accessibilityLabel} />
    );
  }
  return (
    <DisplayImage
      {...rest}
      style={StyleSheet.flatten(style) ?? {}}
      resizeMode={resizeMode}
      autoHeight={autoHeight}
    />
  );
}
