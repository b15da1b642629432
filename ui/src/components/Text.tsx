/*
 * Draws the theme's text and lets some style fields be given directly as properties. Whatever is
 * neither a shorthand nor `style` stays in `props`, which serves twice: it picks the variants and
 * goes on to the native text.
 */
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { extractStyleCompose } from './extractStyle';
import { given } from './given';
import type { TextVariant } from './theme/baseTheme';
import { translated } from './translate';

type Shorthands = Pick<TextStyle, 'color' | 'textDecorationLine' | 'flex' | 'lineHeight' | 'textAlign'> & {
  size?: number;
  weight?: TextStyle['fontWeight'];
};

export type TextProps = NativeTextProps & Shorthands & Partial<Record<TextVariant, boolean>>;

/** The app's text: variants of the theme, then `style`, then the shorthands; translated. */
export function Text({
  style,
  color,
  size,
  weight,
  textDecorationLine,
  flex,
  lineHeight,
  textAlign,
  default: plain = true,
  children,
  ...props
}: TextProps) {
  // `given` drops falsy values, so an omitted shorthand cannot wipe out a field of `style`;
  // `flex={0}` is dropped too and has to come through `style`.
  const shorthands = given({
    color,
    fontSize: size,
    fontWeight: weight,
    textDecorationLine,
    flex,
    lineHeight,
    textAlign,
  });
  return (
    <NativeText
      {...props}
      style={{ ...extractStyleCompose('Text', { default: plain, ...props }, style), ...shorthands }}
    >
      {translated(children)}
    </NativeText>
  );
}
