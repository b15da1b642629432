/*
 * Draws the native Image with what extractStyle returns, except `overflow`, laid over `style`.
 */
import { type ImageProps, Image as NativeImage } from 'react-native';
import { extractStyle } from './extractStyle';

export function Image({ style, ...props }: ImageProps) {
  const { overflow, ...look } = extractStyle('Image', props) ?? {};
  return <NativeImage {...props} style={[style, look]} />;
}
