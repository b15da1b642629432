import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';

const names: Record<string, IconName> = {
  'arrow-down': 'chevron-down',
  'arrow-up': 'chevrons-up',
  check: 'check',
  'check-circle': 'check-circle',
  close: 'close',
  'close-circle': 'close-circle',
  down: 'chevron-down',
  ellipsis: 'ellipsis',
  'exclamation-circle': 'info-circle',
  frown: 'frowning',
  'info-circle': 'info-circle',
  right: 'chevron-right',
  search: 'search',
  sound: 'sound',
  up: 'chevron-up',
};

interface IconOutlineProps {
  name: string;
  size?: number;
  color?: TextStyle['color'];
  /** A text style, as for a character of an icon font. */
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** Stands in for the icon font of the component kit, by the kit's names. */
export function IconOutline({ name, size = 14, color = 'black', style, onPress }: IconOutlineProps) {
  const { fontSize, color: styleColor, lineHeight: _, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <LucideIcon
      name={names[name]}
      size={fontSize ?? size}
      color={styleColor ?? color}
      style={box}
      onPress={onPress}
    />
  );
}
