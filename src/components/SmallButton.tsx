/*
 * Draws a compact button whose `kind` picks one entry from each of two style sets: the ground with
 * its border, and the colour of the label, which the icon shares. A new kind therefore needs an
 * entry in both. What doesn't concern the looks goes on to `Press`, which also drops a quick
 * second tap.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { colors } from '@/config/colors';
import { lookStyles } from '@/theme/look';
import { type IconName, LucideIcon } from './icons/LucideIcon';
import { Press } from './Press';
import { Text } from './Text';

interface Props {
  label: string;
  /** From the quietest to what stands out most. */
  kind?: 'soft' | 'line' | 'main' | 'brandLine' | 'brand';
  icon?: IconName;
  large?: boolean;
  /**
   * Passed on to `Press`, and fades the whole button to half as well.
   */
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the label last. The icon doesn't follow it and keeps the colour of the kind.
   */
  labelStyle?: StyleProp<TextStyle>;
}

/** One of the things to do with a card, row or notice. A screen's own is a `MainButton`. */
export function SmallButton({ label, kind = 'line', icon, large, style, labelStyle, ...press }: Props) {
  const [grounds, texts] = [useGrounds(), useTexts()];
  // Later styles win: `large` raises the least height from 36 to 44, and the caller's `style` can
  // override everything before it.
  return (
    <Press
      {...press}
      style={[grounds.button, grounds[kind], large && grounds.large, press.disabled && grounds.off, style]}
    >
      {icon && <LucideIcon name={icon} size={16} color={texts[kind].color} />}
      <Text style={[texts.label, texts[kind], labelStyle]}>{label}</Text>
    </Press>
  );
}

/**
 * Every kind has the border of 1, transparent by default. The line kinds only colour it, so a
 * button keeps its size when its kind changes.
 */
const useGrounds = lookStyles(look => ({
  button: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 22,
  },
  large: { minHeight: 44, paddingHorizontal: 20 },
  off: { opacity: 0.5 },
  soft: { backgroundColor: look.soft },
  line: { borderColor: look.disabled },
  main: { backgroundColor: look.chosen },
  brandLine: { borderColor: look.accent },
  brand: { backgroundColor: colors.brand },
}));

const useTexts = lookStyles(look => ({
  label: { flexShrink: 1, fontSize: 14, fontWeight: '500', textAlign: 'center' },
  soft: { color: look.ink },
  line: { color: look.body },
  main: { color: look.onChosen },
  brandLine: { color: look.accent },
  brand: { color: colors.white },
}));
