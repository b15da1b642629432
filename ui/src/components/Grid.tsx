/*
 * Wraps each child in a View of its own and lets these cells run in rows that wrap.
 */
import { Children, type ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

interface GridProps {
  gap?: number;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A null among several children still makes an empty cell, since Children.map visits it.
 */
export const Grid = ({ gap = 5, width, style, children }: GridProps) => (
  <View
    style={[{ flexDirection: 'row', flexWrap: 'wrap' }, style, { gap }, width !== undefined && { width }]}
  >
    {Children.map(children, child => (
      <View>{child}</View>
    ))}
  </View>
);
