import type { DimensionValue } from 'react-native';
import missing from '@/images/fetchStatus/imageUnFocused.png';
import { Picture, type PictureProps } from './Picture';

interface ImageCacheProps extends PictureProps {
  source?: { uri?: string } | null;
  /** Takes the height from the picture's proportions. */
  autoHeight?: boolean;
  /** Asks for a copy of the whole picture for this width: for a box whose size follows from the picture. */
  askedWidth?: number;
  onLoad?: (size: { width: DimensionValue; height: number; pixels: number }) => void;
}

/** A remote picture at its layout size. For pictures packed with the app take `FastImage`. */
export const ImageCache = ({ source, onLoad, errImg = missing, ...rest }: ImageCacheProps) => (
  <Picture
    {...rest}
    source={source}
    missing={!source?.uri}
    errImg={errImg}
    onSize={({ width, height, pixels }) => onLoad?.({ width, height, pixels })}
  />
);
