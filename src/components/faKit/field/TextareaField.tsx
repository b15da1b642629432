/*
 * Draws a form row with a multi-line text field as the cell's child, not as its right side. The
 * text belongs to the owner, which gets each edit through `onChange`.
 */
import { StyleSheet } from 'react-native';
import { txOptional } from '@/i18n/tx';
import { TextareaItem } from '@/ui';
import { FieldCell } from '../FieldCell';
import { hint, type Labels, type Report, type TextProps } from './types';

export interface TextareaFieldProps extends Labels, TextProps {
  type: 'textarea';
  rows?: number;
  /**
   * Focus and blur report the text that the textarea hands over, not the event as the single-line
   * input does.
   */
  onFocus?: Report<string | undefined>;
  onBlur?: Report<string | undefined>;
}

/**
 * An undefined text is reported by `onChange` as an empty string, while `onFocus` and `onBlur`
 * pass the undefined on. `maxlength` goes to the textarea as `count`.
 */
export const TextareaField = ({
  title,
  desc,
  value,
  placeholder,
  disabled = false,
  focus = false,
  maxlength = 140,
  rows = 1,
  onChange,
  onFocus,
  onBlur,
}: TextareaFieldProps) => (
  <FieldCell title={title} desc={desc}>
    <TextareaItem
      accessibilityLabel={txOptional(title)}
      last
      rows={rows}
      count={maxlength}
      editable={!disabled}
      autoFocus={focus}
      value={String(value ?? '')}
      placeholder={txOptional(placeholder)}
      placeholderTextColor={hint}
      onChange={text => onChange?.({ value: text ?? '' })}
      onFocus={(text?: string) => onFocus?.({ value: text })}
      onBlur={(text?: string) => onBlur?.({ value: text })}
      style={styles.textarea}
      styles={counter}
    />
  </FieldCell>
);

/**
 * Made once outside the component, so each render hands over the same object.
 */
const counter = { count: { right: 0 }, countText: { fontSize: 12, color: '#999' } };

const styles = StyleSheet.create({
  textarea: {
    marginTop: 10,
    paddingHorizontal: 0,
    fontSize: 15,
    lineHeight: 20,
    color: '#333',
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
