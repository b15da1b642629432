/*
 * Draws a form row with a text input at its right side. It keeps no text of its own: the value
 * comes from the props and each edit goes out through `onChange`, so the owner has to store it and
 * hand it back.
 */
import type { ReactNode } from 'react';
import { type KeyboardTypeOptions, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { txOptional } from '@/i18n/tx';
import { FieldCell } from '../FieldCell';
import { hint, type Labels, type Report, type TextProps } from './types';

export interface InputFieldProps extends Labels, TextProps {
  type?: 'input';
  inputType?: KeyboardTypeOptions;
  /**
   * The event type is taken from React Native's own props, so it follows them; the whole event
   * becomes `value`.
   */
  onFocus?: Report<Parameters<NonNullable<TextInputProps['onFocus']>>[0]>;
  onBlur?: Report<Parameters<NonNullable<TextInputProps['onBlur']>>[0]>;
  /** Drawn below the row. */
  children?: ReactNode;
}

/**
 * A missing value becomes an empty string and a number becomes text, so 0 shows as "0". `onChange`
 * then reports text, even where a number was handed in.
 */
export const InputField = ({
  title,
  desc,
  value,
  placeholder,
  disabled = false,
  focus = false,
  inputType = 'default',
  maxlength = 140,
  onChange,
  onFocus,
  onBlur,
  children,
}: InputFieldProps) => (
  <FieldCell
    title={title}
    desc={desc}
    right={
      <TextInput
        accessibilityLabel={txOptional(title)}
        value={String(value ?? '')}
        placeholder={txOptional(placeholder)}
        placeholderTextColor={hint}
        keyboardType={inputType}
        editable={!disabled}
        autoFocus={focus}
        maxLength={maxlength}
        underlineColorAndroid="transparent"
        onChangeText={text => onChange?.({ value: text })}
        onFocus={event => onFocus?.({ value: event })}
        onBlur={event => onBlur?.({ value: event })}
        style={styles.input}
      />
    }
  >
    {children}
  </FieldCell>
);

/**
 * On the web, an outline width of 0 removes the frame that browsers draw round a focused input.
 */
const styles = StyleSheet.create({
  input: {
    padding: 0,
    fontSize: 15,
    lineHeight: 20,
    color: '#333',
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
