/*
 * Builds a switch from a pressable track and a thumb. It holds no state: a press reports the
 * opposite of checked, and colour and thumb change only when the owner passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import type { SwitchProps } from './Switch.types';

/** The browser has no switch of its own: this one looks as the phone's. */
export const Switch = ({
  checked = false,
  disabled = false,
  onChange,
  color = colors.switchedOn,
  style,
  accessibilityLabel,
}: SwitchProps) => (
  <Press
    accessibilityRole="switch"
    accessibilityLabel={accessibilityLabel}
    aria-checked={checked}
    disabled={disabled}
    onPress={() => onChange?.(!checked)}
    style={[styles.track, checked && { backgroundColor: color }, disabled && styles.disabled, style]}
  >
    <View style={[styles.thumb, checked && styles.on]} />
  </Press>
);

/**
 * Both ends of a change are plain styles; the browser draws the way between them.
 */
const glide = (transitionProperty: string) => ({ transitionProperty, transitionDuration: '200ms' });

/**
 * The numbers hang together: 51 less 2 of padding on each side leaves 47, and a thumb of 27 leaves
 * 20 to travel, which is the shift when on.
 */
const styles = StyleSheet.create({
  track: {
    ...glide('background-color'),
    width: 51,
    height: 31,
    padding: 2,
    borderRadius: 16,
    backgroundColor: '#E4E4E6',
  },
  disabled: { opacity: 0.5 },
  thumb: {
    ...glide('transform'),
    width: 27,
    height: 27,
    borderRadius: 14,
    backgroundColor: colors.white,
    boxShadow: '0 2px 5px rgba(0,0,0,0.2)',
  },
  on: { transform: [{ translateX: 20 }] },
});
