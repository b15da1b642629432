import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { txOptional } from '@/i18n/tx';

export interface LinkProps extends Omit<TouchableOpacityProps, 'children' | 'style'> {
  title?: ReactNode;
  color?: string | null;
}

export function Link({ title, color, ...rest }: LinkProps) {
  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.5} {...rest} style={styles.area}>
      <Text style={[styles.text, color != null && { color }]}>{txOptional(title)}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 18, color: '#08A6DF' },
});
