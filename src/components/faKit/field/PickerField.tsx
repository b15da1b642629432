import { Pressable, StyleSheet, Text } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { txOptional } from '@/i18n/tx';
import { Picker } from '@/ui';
import { FieldCell } from '../FieldCell';
import { hint, type Labels, type Report } from './types';

export interface PickerFieldProps extends Labels {
  type: 'picker';
  data?: { label: string; value: string | number }[];
  /** The chosen option's value as the only member of a list. */
  value?: (string | number)[] | null;
  placeholder?: string;
  onChange?: Report<(string | number)[]>;
}

export function PickerField({ title, desc, data = [], value, placeholder, onChange }: PickerFieldProps) {
  const shown = value?.join('');
  return (
    <FieldCell
      title={title}
      desc={desc}
      right={
        <Picker data={data} cols={1} value={value ?? []} onChange={next => onChange?.({ value: next })}>
          {({ toggle }) => (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${txOptional(title) ?? ''} ${txOptional(shown || placeholder) ?? ''}`}
              hitSlop={10}
              onPress={toggle}
              style={styles.choice}
            >
              <Text style={[styles.chosen, !shown && styles.hint]}>{txOptional(shown || placeholder)}</Text>
              <LucideIcon name="ios-arrow-forward" size={16} color="#ccc" />
            </Pressable>
          )}
        </Picker>
      }
    />
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center' },
  chosen: { flex: 1, fontSize: 15, lineHeight: 20, color: '#333' },
  hint: { color: hint },
});
