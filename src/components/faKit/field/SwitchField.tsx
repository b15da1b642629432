/*
 * Draws a form row with a switch at its right end. It holds no state: a toggle only reports the
 * new boolean, and the owner has to hand it back as `checked`.
 */
import { StyleSheet } from 'react-native';
import { txOptional } from '@/i18n/tx';
import { Switch } from '@/ui';
import { FieldCell } from '../FieldCell';
import type { Labels, Report } from './types';

export interface SwitchFieldProps extends Labels {
  type: 'switch';
  checked?: boolean;
  disabled?: boolean;
  onChange?: Report<boolean>;
}

export const SwitchField = ({
  title,
  desc,
  checked = false,
  disabled = false,
  onChange,
}: SwitchFieldProps) => (
  <FieldCell
    title={title}
    desc={desc}
    leftStyle={styles.wide}
    rightStyle={styles.end}
    right={
      <Switch
        accessibilityLabel={txOptional(title)}
        checked={checked}
        disabled={disabled}
        onChange={value => onChange?.({ value })}
      />
    }
  />
);

/**
 * `wide` goes to the cell's left side, and `end` pushes the switch to the far edge of the right
 * one.
 */
const styles = StyleSheet.create({
  wide: { width: 150 },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
