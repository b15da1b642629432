import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';

type PressBoxProps = Pick<
  TouchableOpacityProps,
  'onPress' | 'disabled' | 'activeOpacity' | 'style' | 'role' | 'aria-checked' | 'accessibilityLabel'
> & { children?: ReactNode };

/** A box that takes presses only where there is something to do: else they are for what lies around it. */
export const PressBox = ({ onPress, disabled, activeOpacity = 1, ...props }: PressBoxProps) =>
  onPress ? (
    <TouchableOpacity {...props} onPress={onPress} disabled={disabled} activeOpacity={activeOpacity} />
  ) : (
    <View {...props} />
  );
