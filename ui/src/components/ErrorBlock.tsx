/*
 * Stacks an image, a title and a description in a centred column and leaves out what is not given.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, type ImageStyle, View } from 'react-native';
import { Image } from './Image';
import { Text } from './Text';
import { WhiteSpace } from './WhiteSpace';

interface ErrorBlockProps {
  /** Its address or source. */
  image?: string | ImageSourcePropType;
  /**
   * Replaces the default size of 60 by 60 and its margin as a whole.
   */
  imageStyle?: ImageStyle;
  title?: ReactNode;
  description?: ReactNode;
}

/**
 * A non-empty string gets its own Text, which React Native demands for bare text; other nodes stay
 * as they are, and an empty string, 0 or false gives null.
 */
const words = (node: ReactNode, size: number) =>
  typeof node === 'string' && node ? (
    <Text color="#666" size={size}>
      {node}
    </Text>
  ) : (
    node || null
  );

export const ErrorBlock = ({ image, imageStyle, title, description }: ErrorBlockProps) => (
  <View style={{ alignItems: 'center', justifyContent: 'center' }}>
    {image ? (
      <Image
        source={typeof image === 'string' ? { uri: image } : image}
        resizeMode="stretch"
        style={imageStyle ?? { width: 60, height: 60, marginBottom: 15 }}
      />
    ) : null}
    {words(title, 16)}
    <WhiteSpace size={10} />
    {words(description, 13)}
  </View>
);
