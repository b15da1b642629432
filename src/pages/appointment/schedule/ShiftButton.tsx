import { Pressable, StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { INK } from '../shared/ui/colors';

interface Props {
  direction: 'left' | 'right';
  label: string;
  onPress: () => void;
}

/** Goes to the day or week before or after. */
export const ShiftButton = ({ direction, label, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <LucideIcon name={`chevron-${direction}`} size={18} color={INK} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 34, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.4 },
});
