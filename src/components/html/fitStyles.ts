import { type Document, type Element, isDomElement } from '@native-html/render';
import { looks } from '@/config/colors';
import { isDarkColor, luminance } from '@/theme/ground';

const LINE = 1.5;
const LEAST_ON_DARK = 0.12;
const MOST_ON_LIGHT = 0.8;

const canBeRead = (color: string, dark: boolean) => {
  const light = luminance(color);
  return light !== undefined && (dark ? light >= LEAST_ON_DARK : light <= MOST_ON_LIGHT);
};

export const readStyle = (style = '') =>
  new Map(
    style
      .replace(/\s*!\s*important/gi, '')
      .split(';')
      .flatMap(rule => {
        const colon = rule.indexOf(':');
        return colon > 0 ? [[rule.slice(0, colon).trim().toLowerCase(), rule.slice(colon + 1).trim()]] : [];
      }),
  );

/** What an element hands on to those in it. */
interface Around {
  dark: boolean;
  /** Struck through: no style of an element in it takes that away. */
  struck: boolean;
}

function fitElement({ name, attribs }: Element, { dark, struck: before }: Around): Around {
  const style = readStyle(attribs.style);
  const ground = style.get('background-color');
  const onDark = isDarkColor(ground, dark);
  const color = (style.get('color') ?? attribs.color ?? '').toLowerCase();
  const { ink, link } = looks[onDark ? 'dark' : 'light'];
  if (canBeRead(color, onDark)) style.set('color', color);
  else if (onDark !== dark || name === 'a') style.set('color', name === 'a' ? link : ink);
  else style.delete('color');

  // Pasted layouts close the gaps between pictures so. Android ends the app at a text without a size.
  if (Number.parseFloat(style.get('font-size') ?? '') <= 0) style.delete('font-size');
  const [, size, unit] = /^([\d.]+)(px|pt|r?em|%)$/.exec(style.get('font-size') ?? '') ?? [];
  style.delete('line-height');
  if (unit === '%') style.set('line-height', `${(Number(size) / 100) * LINE}em`);
  else if (unit) style.set('line-height', `${Number(size) * LINE}${unit}`);

  const lines = `${style.get('text-decoration') ?? ''} ${style.get('text-decoration-line') ?? ''}`;
  const struck = before || /^(s|strike|del)$/.test(name) || lines.includes('line-through');
  if (struck) style.set('text-decoration-line', 'line-through');
  else if (lines.includes('underline')) style.set('text-decoration-line', 'underline');

  if (attribs.align && !style.has('text-align')) style.set('text-align', attribs.align);

  attribs.style = [...style].map(rule => rule.join(':')).join(';');
  return { dark: onDark, struck };
}

/**
 * The studio writes its texts on white, in an editor of its own. Here a colour that could not be read on its ground goes,
 * and lines are as high as their letters.
 */
export function fitStyles(node: Document | Element, around: Around): void {
  const within = isDomElement(node) ? fitElement(node, around) : around;
  for (const child of node.children) if (isDomElement(child)) fitStyles(child, within);
}
