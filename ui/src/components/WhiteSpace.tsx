/*
 * A vertical gap; the height follows `style` and so overrides a height given there.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface WhiteSpaceProps {
  /** In points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const WhiteSpace = ({ size = 9, style }: WhiteSpaceProps) => (
  <View style={[style, { height: size }]} />
);
