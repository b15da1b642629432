/*
 * A pressable that fades while held and announces itself as a button unless a `role` is given,
 * such as the "tab" of the bars. The pressed opacity follows `style` and so overrides an opacity
 * set there.
 */
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { translated } from './translate';

export interface TouchableOpacityProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** How much of it is left while it is held. */
  activeOpacity?: number;
}

export const TouchableOpacity = ({ activeOpacity = 0.2, style, ...props }: TouchableOpacityProps) => (
  <Pressable
    accessibilityRole={props.role ? undefined : 'button'}
    {...props}
    accessibilityLabel={translated(props.accessibilityLabel)}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
