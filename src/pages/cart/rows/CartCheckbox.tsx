import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ChoiceMark } from '@/components/ChoiceMark';
import { Press } from '@/components/Press';

interface Props {
  checked: boolean;
  /** Told the state that the tap asks for. */
  onPress: (checked: boolean) => void;
  accessibilityLabel: string;
  /** Stands beside the mark and belongs to it. */
  children?: ReactNode;
}

export const CartCheckbox = ({ checked, onPress, accessibilityLabel, children }: Props) => (
  <Press
    accessibilityRole="checkbox"
    aria-checked={checked}
    accessibilityLabel={accessibilityLabel}
    onPress={() => onPress(!checked)}
    style={styles.box}
  >
    <ChoiceMark chosen={checked} />
    {children}
  </Press>
);

const styles = StyleSheet.create({
  // As large as a finger needs, in the room of its mark.
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, margin: -12, padding: 12 },
});
