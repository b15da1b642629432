/*
 * Puts an even gap between its children, centred in a row or stacked in a View's usual column; the
 * caller's style comes last and can override both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface SpaceProps extends ViewProps {
  /** The gap between neighbours, in points. */
  size?: number;
  direction?: 'horizontal' | 'vertical';
  children?: ReactNode;
}

export const Space = ({ size = 8, direction = 'horizontal', style, ...rest }: SpaceProps) => (
  <View {...rest} style={[direction === 'horizontal' && styles.row, { gap: size }, style]} />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
