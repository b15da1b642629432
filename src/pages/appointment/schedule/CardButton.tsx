/*
 * Draws a one-line button that sits at the right end of its card and reports presses to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { INK } from '../shared/ui/colors';

/** The dark button at the foot of a catalogue card. */
export const CardButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Press onPress={onPress} hitSlop={4} style={styles.button} pressedStyle={styles.pressed}>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Press>
);

/**
 * The height of 36 and a hit slop of 4 above and below make 44 to touch; the radius of 18 is half
 * the height.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    minHeight: 36,
    marginTop: 12,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: INK,
  },
  pressed: { opacity: 0.7 },
  label: { color: '#FFFFFF', fontSize: 13, fontWeight: '600' },
});
