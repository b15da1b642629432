/*
 * Draws a form row that opens a one-column picker: a press on the row calls the picker's `toggle`,
 * and the choice goes out as a list.
 */
import { Picker } from '@/ui';
import { ChoiceRow } from '../ChoiceRow';
import { FieldCell } from '../FieldCell';
import type { Labels, Report } from './types';

export interface PickerFieldProps extends Labels {
  type: 'picker';
  data?: { label: string; value: string | number }[];
  /** The chosen option's value as the only member of a list. */
  value?: (string | number)[] | null;
  placeholder?: string;
  onChange?: Report<(string | number)[]>;
}

/**
 * A null value reaches the picker as an empty list and the row as undefined, while `[3]` reaches
 * the row as "3".
 */
export const PickerField = ({ title, desc, data = [], value, placeholder, onChange }: PickerFieldProps) => (
  <FieldCell
    title={title}
    desc={desc}
    right={
      <Picker data={data} cols={1} value={value ?? []} onChange={next => onChange?.({ value: next })}>
        {({ toggle }) => (
          <ChoiceRow title={title} chosen={value?.join('')} placeholder={placeholder} onPress={toggle} />
        )}
      </Picker>
    }
  />
);
