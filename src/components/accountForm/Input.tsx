/*
 * Gives the shared text box the look of these forms. A caller's props replace the placeholder
 * defaults, while its style is merged over the base.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextBox } from '@/components/form/TextBox';

/** The text field of the account forms. */
export const Input = ({ style, ...rest }: ComponentProps<typeof TextBox>) => (
  <TextBox placeholder="" placeholderTextColor="#9E9E9E" {...rest} style={[styles.input, style]} />
);

const styles = StyleSheet.create({
  input: { marginVertical: 0, fontSize: 16, lineHeight: 18, fontWeight: '500', color: '#000000' },
});
