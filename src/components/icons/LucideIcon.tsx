import Circle from 'lucide-react-native/icons/circle';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { icons } from './iconTable';

export type IconName = keyof typeof icons;

interface IconProps {
  name?: IconName;
  size?: number;
  color?: ColorValue;
  fill?: ColorValue;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewStyle['pointerEvents'];
  onPress?: () => void;
  /** What a screen reader says; an icon that can be pressed needs one. */
  accessibilityLabel?: string;
}

/** The line icon of that name; a circle where a name from outside the code is unknown. */
export function LucideIcon({ name, onPress, accessibilityLabel, ...props }: IconProps) {
  const Icon = (name && icons[name]?.()) || Circle;
  if (!onPress) return <Icon {...props} />;
  return (
    <Press accessibilityLabel={accessibilityLabel} hitSlop={10} onPress={onPress}>
      <Icon {...props} />
    </Press>
  );
}
