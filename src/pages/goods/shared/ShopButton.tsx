/*
 * Draws a rounded button with a label and, if given, a smaller line below it. It decides nothing
 * itself: the caller says whether it is disabled and what a press does.
 */
import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { ThemeStyle } from '@/theme/styles';

interface Props {
  label: string;
  /** A smaller second line. */
  sub?: string;
  /** Puts it into the cart, beside the button that buys. */
  toCart?: boolean;
  /**
   * Its grey comes last in the style list, so it wins over the cart colour as well.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** Buys a goods, or puts it into the cart. */
export const ShopButton = ({ label, sub, toCart = false, disabled = false, onPress }: Props) => (
  <Press
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, toCart && styles.toCart, disabled && styles.disabled]}
    pressedStyle={styles.pressed}
  >
    <Text style={styles.label}>{label}</Text>
    {!!sub && <Text style={styles.sub}>{sub}</Text>}
  </Press>
);

/**
 * `flex: 1` lets buttons side by side share the row equally. The height is only a minimum, so that
 * a second line can make the button taller.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 2,
    borderRadius: 22,
    backgroundColor: colors.brand,
  },
  toCart: { backgroundColor: ThemeStyle.themeColor2 },
  disabled: { backgroundColor: '#C8C8CC' },
  pressed: { opacity: 0.85 },
  label: { color: colors.white, fontSize: 15, fontWeight: '600', textAlign: 'center' },
  sub: { color: colors.white, fontSize: 11, lineHeight: 14, textAlign: 'center' },
});
