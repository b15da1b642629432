import { Image, type ImageContentFit, type ImageLoadEventData } from 'expo-image';
import type { ReactNode } from 'react';
import { type DimensionValue, type ImageStyle, useWindowDimensions, View } from 'react-native';
import { learnProportion, useProportions } from './proportions';
import { type ImageSource, useDisplayImage } from './useDisplayImage';

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

const fits: Record<ResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

const BEFORE_KNOWN = 1.5;

/** Marks the place of a picture that can't be loaded, on light and dark pages. */
const LOST_GROUND = 'rgba(140,140,150,0.16)';

export interface DisplayImageProps {
  source: ImageSource;
  style: ImageStyle;
  resizeMode: ResizeMode;
  autoHeight: boolean;
  /** Asks for a copy of the whole picture, as large as for this width, whatever the size of its box is. */
  askedWidth?: number;
  fadeIn?: boolean;
  /** Keeps the place without the picture. */
  hidden?: boolean;
  accessibilityLabel?: string;
  /** In place of a picture that can't be loaded. */
  lostView?: ReactNode;
  /** The height that the picture's proportions give for the layout width, and how wide the picture itself is. */
  onSize?: (size: { width: DimensionValue; layoutWidth: number; height: number; pixels: number }) => void;
}

/** The picture behind the image components: asked for at its layout size, cached on the device. */
export function DisplayImage({
  source,
  style,
  resizeMode,
  autoHeight,
  askedWidth,
  fadeIn,
  hidden,
  accessibilityLabel,
  lostView,
  onSize,
}: DisplayImageProps) {
  const window = useWindowDimensions();
  const width = style.width ?? window.width;
  const display = useDisplayImage(source, {
    width: askedWidth ?? (autoHeight ? width : style.width),
    height: style.height,
    autoHeight: autoHeight || askedWidth !== undefined,
    resizeMode,
  });
  const key = typeof source === 'object' ? (source?.uri ?? '') : String(source);

  const [proportion] = useProportions([autoHeight ? key : undefined]);

  const measure = ({ source: { width: w, height: h } }: ImageLoadEventData) => {
    const proportion = w / h;
    if (!(proportion > 0) || !Number.isFinite(proportion)) return;
    if (!display.cropped) learnProportion(key, proportion);
    const layoutWidth = typeof width === 'number' ? width : window.width;
    onSize?.({ width, layoutWidth, height: layoutWidth / proportion, pixels: w });
  };

  const size = autoHeight && { width, height: undefined, aspectRatio: proportion ?? BEFORE_KNOWN };
  if (hidden) return <View style={[style, size]} />;
  if (display.lost && lostView) return <View style={[style, size]}>{lostView}</View>;
  return (
    <Image
      key={display.attempt}
      source={display.source}
      onError={display.onError}
      onLoad={measure}
      contentFit={fits[resizeMode]}
      recyclingKey={key}
      transition={fadeIn ? 800 : null}
      accessibilityLabel={accessibilityLabel ?? ''}
      style={[style, size, display.lost && { backgroundColor: LOST_GROUND }]}
    />
  );
}
