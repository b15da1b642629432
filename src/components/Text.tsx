import { useEffect } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { txChildren } from '@/i18n/tx';
import { screenReader } from '@/platform/screenReader';

/**
 * Every text on the screen, in the member's language: its texts are given as they are, without `tx`. One with the role
 * "alert" is said as soon as it appears.
 */
export const Text = ({ children, ...rest }: TextProps) => {
  const told = txChildren(children);
  if (rest.role === 'alert') return <Alert {...rest}>{told}</Alert>;
  return <NativeText {...rest}>{told}</NativeText>;
};

function Alert({ children, ...rest }: TextProps) {
  const text = [children].flat().join('');
  useEffect(() => screenReader.say(text), [text]);
  return <NativeText {...rest}>{children}</NativeText>;
}
