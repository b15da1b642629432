import { isValidElement } from 'react';
import { View } from 'react-native';
import { Text, type TextProps } from './Text';

/** Text as a `Text` with the other properties, an element as it is, anything else as an empty view. */
export function ViewTextAuto({ children, ...props }: TextProps) {
  if (typeof children === 'string') return <Text {...props}>{children}</Text>;
  return isValidElement(children) ? children : <View />;
}
