import { fontScale, isIPhone } from '../device.ts';
import { stop } from '../modules/strict.ts';
import { colorOf, length } from './looks.ts';
import type { Props } from './node.ts';

/** What decides on the size of letters: a text within another one has it from there, where it says nothing itself. */
const SIZES = ['fontSize', 'lineHeight', 'letterSpacing', 'allowFontScaling', 'maxFontSizeMultiplier'];

export const sizesOf = (props: Props, around: Props = { fontSize: 14 }): Props => ({
  ...around,
  ...Object.fromEntries(SIZES.filter(name => name in props).map(name => [name, props[name]])),
});

/** The size that the member's choice of type makes of it. */
function scaled(sizes: Props): Props {
  const { fontSize, lineHeight, letterSpacing, allowFontScaling = true, maxFontSizeMultiplier: most } = sizes;
  const full = allowFontScaling ? fontScale : 1;
  const capped = most >= 1 ? Math.min(full, most) : full;
  return {
    fontSize: fontSize * capped,
    // Android caps the letters alone.
    lineHeight: lineHeight * (isIPhone ? capped : full),
    letterSpacing: letterSpacing * (isIPhone ? 1 : full),
  };
}

/** How letters look; what is not said here is as in the text around. */
export function lettersOf(props: Props, sizes = sizesOf(props)): string {
  const css: string[] = [];
  const add = (name: string, value: unknown) => {
    if (value !== undefined) css.push(`${name}:${value}`);
  };
  const { fontSize, lineHeight, letterSpacing } = scaled(sizes);
  if (fontSize <= 0) stop('Android ends the app at a text of size 0');
  add('font-size', length(fontSize));
  if (!Number.isNaN(lineHeight)) add('line-height', length(lineHeight));
  if (!Number.isNaN(letterSpacing)) add('letter-spacing', length(letterSpacing));
  add('color', colorOf(props.color));
  add('font-weight', props.fontWeight);
  add('font-style', props.fontStyle);
  if (props.fontFamily) add('font-family', `"${props.fontFamily}",sans-serif`);
  add('text-align', props.textAlign === 'auto' ? undefined : props.textAlign);
  add('text-decoration-line', props.textDecorationLine);
  add('text-decoration-color', colorOf(props.textDecorationColor));
  add('text-transform', props.textTransform);
  add('font-variant', props.fontVariant?.join(' '));
  return css.join(';');
}
