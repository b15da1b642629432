/*
 * Draws a pressable text that announces itself as a link.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Press, type PressProps } from '@/components/Press';
import { Text } from '@/components/Text';

interface LinkProps extends Omit<PressProps, 'children' | 'style'> {
  title?: ReactNode;
  /**
   * Null and undefined both leave the default blue.
   */
  color?: string | null;
}

export function Link({ title, color, ...rest }: LinkProps) {
  // Spread after the role, so a caller may change that, but before the style, which stays fixed.
  return (
    <Press accessibilityRole="link" {...rest} style={styles.area}>
      <Text style={[styles.text, color != null && { color }]}>{title}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 18, color: '#08A6DF' },
});
