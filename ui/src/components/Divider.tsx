/*
 * Draws a horizontal rule in two pieces with the children between them; where the children stand
 * follows from how the two pieces share the free width.
 */
import { type DimensionValue, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

interface DividerProps extends ViewProps {
  /** Where the children stand; "custom" leaves the lines to `startStyle` and `endStyle`. */
  contentPosition?: 'left' | 'center' | 'right' | 'custom';
  /** Of the line on that side. */
  shortSideWidth?: DimensionValue;
  startStyle?: ViewStyle;
  endStyle?: ViewStyle;
  color?: string;
  childrenStyle?: ViewStyle;
}

export function Divider({
  contentPosition = 'center',
  shortSideWidth = '5%',
  startStyle,
  endStyle,
  color = '#D9D9D9',
  style,
  childrenStyle,
  children,
  ...rest
}: DividerProps) {
  const short = { width: shortSideWidth };
  const long = { flex: 1 };
  // For "left" the first line takes 5% by default and the second the rest, so the children stand
  // near the left edge; "center" gives both lines an equal share.
  const [start, end] = {
    left: [short, long],
    center: [long, long],
    right: [long, short],
    custom: [startStyle, endStyle],
  }[contentPosition];
  const line = { height: StyleSheet.hairlineWidth || 1, backgroundColor: color };
  return (
    <View {...rest} style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      <View style={[line, start]} />
      {!!children && <View style={[{ paddingHorizontal: 15 }, childrenStyle]}>{children}</View>}
      <View style={[line, end]} />
    </View>
  );
}
