import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { txNode } from '@/i18n/tx';
import { Button } from '@/ui';

interface ThemeButtonProps extends Omit<ComponentProps<typeof Button>, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** The app's button: little rounded, and without a pressed look unless it is given one. */
export const ThemeButton = ({ style, activeStyle = false, children, ...rest }: ThemeButtonProps) => (
  <Button
    {...rest}
    style={StyleSheet.flatten([{ borderRadius: 3 }, style]) ?? undefined}
    activeStyle={activeStyle}
  >
    {txNode(children)}
  </Button>
);
