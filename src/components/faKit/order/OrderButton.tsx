/*
 * Draws a press area with one line of text, styled by lookup: `size` picks the least height, and
 * `type` picks the frame and ground from one table and the text colour from another. The caller's
 * `style` and `fontStyle` come last in their lists, so they win over the tables.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface OrderButtonProps {
  text?: string;
  /** `ghost` and `warning` stand out, the latter most. */
  type?: 'default' | 'ghost' | 'warning';
  size?: 'small' | 'large';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
}

/** The pill-shaped button of orders and refunds. */
export const OrderButton = ({
  text = '',
  type = 'default',
  size = 'small',
  onPress,
  style,
  fontStyle,
}: OrderButtonProps) => (
  <Press onPress={onPress} style={[styles.button, styles[size], grounds[type], style]}>
    <Text numberOfLines={1} style={[styles.text, texts[type], fontStyle]}>
      {text}
    </Text>
  </Press>
);

/**
 * The radius of 20 is half of the large height and more than half of the small one, so both end in
 * half circles while the button is no taller than 40.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
  },
  small: { minHeight: 32 },
  large: { minHeight: 40 },
  text: { fontSize: 13 },
});

/**
 * The keys are the values of `type`, so a new type needs an entry here and in `texts`. `ghost`
 * sets no background and lets what lies behind show through.
 */
const grounds = StyleSheet.create({
  default: { borderColor: colors.off, backgroundColor: colors.white },
  ghost: { borderColor: colors.brand },
  warning: { borderColor: colors.brand, backgroundColor: colors.brand },
});

const texts = StyleSheet.create({
  default: { color: colors.text },
  ghost: { color: colors.brand },
  warning: { color: colors.white },
});
