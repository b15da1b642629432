import { screen } from '../page.ts';
import { accessOf, setAttributes } from './access.ts';
import { lettersOf, sizesOf } from './letters.ts';
import { colorOf, length } from './looks.ts';
import type { Node, Props } from './node.ts';
import { owners, pieces } from './view.ts';

/** The letters of a text and of the texts in it. */
export function writeText(
  into: Element,
  children: readonly Node[],
  around: Props,
  drawView: (node: Node) => Element,
): void {
  for (const child of children) {
    if (child.name === 'RCTRawText') {
      into.append(child.props.text);
    } else if (child.name === 'RCTVirtualText' || child.name === 'RCTText') {
      const piece = screen.createElement('span');
      const sizes = sizesOf(child.props, around);
      const ground = colorOf(child.props.backgroundColor);
      piece.setAttribute('style', `${lettersOf(child.props, sizes)}${ground ? `;background:${ground}` : ''}`);
      setAttributes(piece, {}, accessOf(child.props));
      owners.set(piece, child);
      pieces.set(child.tag, piece);
      writeText(piece, child.children, sizes, drawView);
      into.append(piece);
    } else {
      into.append(drawView(child));
    }
  }
}

/** The lines that a text may take; the rest of it is left out. */
export const linesOf = ({ numberOfLines }: Props) =>
  numberOfLines > 0
    ? `;display:-webkit-box;-webkit-box-orient:vertical;-webkit-line-clamp:${numberOfLines};overflow:clip`
    : '';

interface Size {
  width: number;
  height: number;
}

const sizes = new Map<string, Size>();

function sizeIn(width: number | undefined, letters: string, html: string): Size {
  const key = `${width} ${letters} ${html}`;
  const known = sizes.get(key);
  if (known) return known;
  const trial = screen.createElement('div');
  trial.className = 'view text measured';
  trial.setAttribute('style', `${letters};width:${width === undefined ? 'max-content' : length(width)}`);
  trial.innerHTML = html;
  screen.body.append(trial);
  const size = trial.getBoundingClientRect();
  trial.remove();
  // A hair's breadth less would break the line.
  const found = { width: Math.ceil(size.width * 3) / 3, height: size.height };
  sizes.set(key, found);
  return found;
}

/** The room that a text needs where it may be this wide. */
export function measureText(letters: string, html: string, width: number): Size {
  const free = sizeIn(undefined, letters, html);
  return !(free.width > width) ? free : sizeIn(width, letters, html);
}
