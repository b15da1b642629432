import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

export interface PressProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while held down. */
  pressedStyle?: StyleProp<ViewStyle>;
}

const dimmed = { opacity: 0.6 };

/** Whatever can be pressed: a button unless it says otherwise, and it shows that it is held. */
export const Press = ({ style, pressedStyle = dimmed, ...rest }: PressProps) => (
  <Pressable accessibilityRole="button" {...rest} style={({ pressed }) => [style, pressed && pressedStyle]} />
);
