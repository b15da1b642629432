/*
 * Draws a dark pill that runs onPress, with a spinner before the label while busy. The caller owns
 * both states.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { BODY, INK } from './colors';

interface Props {
  label: string;
  /**
   * Separate from busy, which only adds the spinner and the accessibility state: to block presses
   * during the work, set this too.
   */
  disabled?: boolean;
  /** What it started is under way. */
  busy?: boolean;
  onPress: () => void;
}

/** The one thing to do on a screen. */
export const MainButton = ({ label, disabled, busy = false, onPress }: Props) => (
  <Press
    accessibilityState={{ busy }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
    pressedStyle={styles.pressed}
  >
    {busy && <ActivityIndicator size="small" color="#FFFFFF" />}
    <Text numberOfLines={1} style={[styles.label, disabled && styles.disabledLabel]}>
      {label}
    </Text>
  </Press>
);

/**
 * The radius of 25 is half the minimum height, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    gap: 8,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 25,
    backgroundColor: INK,
  },
  disabled: { backgroundColor: '#D1D5DB' },
  pressed: { opacity: 0.8 },
  label: { color: '#FFFFFF', fontSize: 16, fontWeight: '600' },
  disabledLabel: { color: BODY },
});
