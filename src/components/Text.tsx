import { Text as NativeText, type TextProps } from 'react-native';
import { txChildren } from '@/i18n/tx';

/** Every text on the screen, in the member's language: its texts are given as they are, without `tx`. */
export const Text = ({ children, ...rest }: TextProps) => (
  <NativeText {...rest}>{txChildren(children)}</NativeText>
);
