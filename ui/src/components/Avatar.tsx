/*
 * Shows a picture cropped to fill a rounded square, or the fallback when there is no source or
 * loading fails. The outer box sets the size and cuts the corners for both, so the layout stays
 * put when one gives way to the other.
 */
import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { Image } from './Image';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface AvatarProps extends NativeProps {
  source?: ImageSourcePropType;
  size?: number;
  borderRadius?: number;
  /** In place of a picture that does not load. */
  fallback?: ReactNode;
}

export function Avatar(props: AvatarProps) {
  const { source, size = 44, borderRadius = 4, fallback = <Silhouette /> } = props;
  const [failed, setFailed] = useState(false);
  return withNativeProps(
    props,
    <View style={{ width: size, height: size, borderRadius, overflow: 'hidden' }}>
      {failed || !source ? (
        fallback
      ) : (
        <Image
          source={source}
          resizeMode="cover"
          onError={() => setFailed(true)}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>,
  );
}

/**
 * Fills whatever box it stands in: at the default size of 44, each unit of the 88 by 88 drawing
 * takes half a point.
 */
const Silhouette = () => (
  <Svg width="100%" height="100%" viewBox="0 0 88 88">
    <Rect width="88" height="88" fill="#EEEEEE" />
    <Path
      fill="#CCCCCC"
      d="M44 16c8 0 12.5 6 12.5 14 0 7-3 12.5-7.5 15.5v3C50 52 72 53 72 65v2q0 3-3 3H19q-3 0-3-3v-2c0-12 22-13 23-16.5v-3C34.5 42.5 31.5 37 31.5 30 31.5 22 36 16 44 16z"
    />
  </Svg>
);
