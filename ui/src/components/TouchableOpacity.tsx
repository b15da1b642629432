import { Press, type PressProps } from '@/components/Press';

export interface TouchableOpacityProps extends PressProps {
  /** How much of it is left while it is held. */
  activeOpacity?: number;
}

export const TouchableOpacity = ({ activeOpacity = 0.2, ...props }: TouchableOpacityProps) => (
  <Press {...props} pressedStyle={{ opacity: activeOpacity }} />
);
