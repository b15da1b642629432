import { Pressable, StyleSheet, Text } from 'react-native';
import { INK } from '../shared/ui/colors';

/** The dark button at the foot of a catalogue card. */
export const CardButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    hitSlop={4}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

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
