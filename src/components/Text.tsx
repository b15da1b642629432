import { useEffect } from 'react';
import { Text as NativeText, Platform, type TextProps } from 'react-native';
import { txChildren } from '@/i18n/tx';
import { screenReader } from '@/platform/screenReader';
import { MAX_TEXT_SCALE, withItsLines } from '@/theme/fonts';
import { pressByKey } from './pressByKey';

const byKey = { onKeyDown: pressByKey('Enter') };

/**
 * Every text on the screen, in the member's language: its texts are given as they are, without `tx`. One with the role
 * "alert" is said as soon as it appears.
 */
export const Text = ({ children, ...given }: TextProps) => {
  const rest = {
    ...given,
    ...(given.onPress && Platform.OS === 'web' && byKey),
    style: withItsLines(given.style),
  };
  const told = txChildren(children);
  if (rest.role === 'alert') return <Alert {...rest}>{told}</Alert>;
  return (
    <NativeText maxFontSizeMultiplier={MAX_TEXT_SCALE} {...rest}>
      {told}
    </NativeText>
  );
};

function Alert({ children, ...rest }: TextProps) {
  const text = [children].flat().join('');
  useEffect(() => screenReader.say(text), [text]);
  return (
    <NativeText maxFontSizeMultiplier={MAX_TEXT_SCALE} {...rest}>
      {children}
    </NativeText>
  );
}
