import {
  type Document,
  defaultHTMLElementModels,
  type Element,
  HTMLContentModel,
  isDomElement,
} from '@native-html/render';
import { readStyle } from './fitStyles';

/** What a browser doesn't show as text either. */
const SILENT = new Set(
  'audio canvas datalist head iframe math noscript object script style svg template title'.split(' '),
);

/** These stand on lines of their own. */
const BLOCKS = new Set(
  'caption center details dialog fieldset form legend optgroup option select summary textarea'.split(' '),
);

const models: Partial<Record<string, { contentModel: HTMLContentModel }>> = defaultHTMLElementModels;

const isDrawn = (name: string) =>
  name === 'html' ||
  name === 'video' ||
  (Object.hasOwn(models, name) && models[name]?.contentModel !== HTMLContentModel.none);

function isHidden({ name, attribs }: Element): boolean {
  const style = readStyle(attribs.style);
  return (
    SILENT.has(name) ||
    attribs.hidden !== undefined ||
    /^none/i.test(style.get('display') ?? '') ||
    /^hidden/i.test(style.get('visibility') ?? '')
  );
}

/** The renderer leaves out an element that it doesn't draw, with all its words: here it only loses its look. */
export function keepWords(node: Document | Element): void {
  node.children = node.children.filter(child => !isDomElement(child) || !isHidden(child));
  for (const child of node.children) {
    if (!isDomElement(child)) continue;
    keepWords(child);
    const { name, attribs } = child;
    if (isDrawn(name) || child.children.length === 0) continue;
    child.name = BLOCKS.has(name) ? 'div' : 'span';
    if (name === 'center') attribs.align = name;
  }
}
