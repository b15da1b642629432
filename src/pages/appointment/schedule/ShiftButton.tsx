import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { INK } from '../shared/ui/colors';

interface Props {
  direction: 'left' | 'right';
  label: string;
  onPress: () => void;
}

/** Goes to the day or week before or after. */
export const ShiftButton = ({ direction, label, onPress }: Props) => (
  <Press
    repeats
    accessibilityLabel={label}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={styles.button}
    pressedStyle={styles.pressed}
  >
    <LucideIcon name={`chevron-${direction}`} size={18} color={INK} />
  </Press>
);

const styles = StyleSheet.create({
  button: { width: 34, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.4 },
});
