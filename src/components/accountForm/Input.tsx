import type { ComponentProps, ComponentRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { txOptional } from '@/i18n/tx';

export type InputHandle = ComponentRef<typeof TextInput>;

/** The bare text field of the account forms. */
export const Input = ({
  placeholder = '',
  placeholderTextColor = '#9E9E9E',
  style,
  ...rest
}: ComponentProps<typeof TextInput>) => (
  <TextInput
    {...rest}
    placeholder={txOptional(placeholder)}
    placeholderTextColor={placeholderTextColor}
    style={[styles.input, style]}
  />
);

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 12,
    fontSize: 16,
    lineHeight: 18,
    fontWeight: '500',
    color: '#000000',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
