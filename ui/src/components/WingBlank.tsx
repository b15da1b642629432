/*
 * Keeps its children off both sides by equal margins, which follow `style` and so override its
 * `marginLeft` and `marginRight`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface WingBlankProps {
  /** The margin on either side, in points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const WingBlank = ({ size = 15, style, children }: WingBlankProps) => (
  <View style={[style, { marginLeft: size, marginRight: size }]}>{children}</View>
);
