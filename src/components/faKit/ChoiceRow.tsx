import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { txOptional } from '@/i18n/tx';
import { hint } from './field/types';

interface ChoiceRowProps {
  /** What is chosen from, for a screen reader. */
  title?: string;
  chosen?: string;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  onPress: () => void;
}

/** What has been chosen; a press opens the picker. */
export function ChoiceRow({ title = '', chosen, placeholder = '', onPress }: ChoiceRowProps) {
  const shown = txOptional(chosen || placeholder);
  return (
    <Press
      accessibilityLabel={`${txOptional(title)} ${shown}`.trim()}
      hitSlop={10}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={[styles.text, !chosen && styles.hint]}>{shown}</Text>
      <LucideIcon name="ios-arrow-forward" size={16} color="#ccc" />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, fontSize: 15, lineHeight: 20, color: '#333' },
  hint: { color: hint },
});
