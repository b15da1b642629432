import { type Document, type Element, isDomElement } from '@native-html/render';
import { looks } from '@/config/colors';
import { isDarkColor, luminance } from '@/theme/ground';

const LINE = 1.5;
const LEAST_ON_DARK = 0.12;
const MOST_ON_LIGHT = 0.8;

const canBeRead = (color: string, dark: boolean) => {
  const light = luminance(color);
  return light === undefined || (dark ? light >= LEAST_ON_DARK : light <= MOST_ON_LIGHT);
};

const readStyle = (style = '') =>
  new Map(
    style.split(';').flatMap(rule => {
      const colon = rule.indexOf(':');
      return colon > 0 ? [[rule.slice(0, colon).trim().toLowerCase(), rule.slice(colon + 1).trim()]] : [];
    }),
  );

function fitElement({ name, attribs }: Element, dark: boolean): boolean {
  const style = readStyle(attribs.style);
  const ground = style.get('background-color');
  const onDark = isDarkColor(ground, dark);
  if (attribs.color && !canBeRead(attribs.color, onDark)) delete attribs.color;
  if (!canBeRead(style.get('color') ?? '', onDark)) style.delete('color');
  const { ink, link } = looks[onDark ? 'dark' : 'light'];
  if (!style.has('color') && (onDark !== dark || name === 'a')) style.set('color', name === 'a' ? link : ink);

  const [, size, unit] = /^([\d.]+)(px|pt|r?em|%)$/.exec(style.get('font-size') ?? '') ?? [];
  style.delete('line-height');
  if (unit === '%') style.set('line-height', `${(Number(size) / 100) * LINE}em`);
  else if (unit) style.set('line-height', `${Number(size) * LINE}${unit}`);

  attribs.style = [...style].map(rule => rule.join(':')).join(';');
  return onDark;
}

/**
 * The studio writes its texts on white, in an editor of its own. Here a colour that could not be read on its ground goes,
 * and lines are as high as their letters.
 */
export function fitStyles(node: Document | Element, dark: boolean): void {
  const onDark = isDomElement(node) ? fitElement(node, dark) : dark;
  for (const child of node.children) if (isDomElement(child)) fitStyles(child, onDark);
}
