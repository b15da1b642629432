import { type Document, Element, isDomElement, isDomText, type Node } from '@native-html/render';

/** The widest of the merged cells that keep their width. */
const MOST_COLUMNS = 20;
const MOST_ROWS = 200;
/** Of a column, in points, and of a letter that has to stay beside the one before. */
const [LEAST, MOST, LETTER, PADDING] = [48, 160, 10, 4];

const rowsOf = (part: Document | Element): Element[] =>
  part.children.filter(isDomElement).flatMap(one => {
    if (one.name === 'tr') return one;
    return /^t(head|body|foot)$/.test(one.name) ? rowsOf(one) : [];
  });

const spanOf = (value: string | undefined, most: number) =>
  Math.min(most, Math.max(1, Math.trunc(Number(value)) || 1));

const textOf = (node: Node): string => {
  if (isDomText(node)) return node.data;
  return 'children' in node ? (node as Element).children.map(textOf).join(' ') : '';
};

/** Chinese can be broken anywhere, a price or a date can't. */
const widthOf = (cell: Element) =>
  Math.max(0, ...(textOf(cell).match(/[\w.,:￥¥$€%+]+/g) ?? []).map(word => word.length)) * LETTER + PADDING;

export const mergedCells = Object.fromEntries(
  Array.from({ length: MOST_COLUMNS }, (_, place) => [`columns-${place + 1}`, { flex: place + 1 }]),
);

/**
 * The renderer gives all cells of a row the same width and knows no merged ones. Here each is as wide as its columns, and
 * an empty one stands wherever a cell from above goes on. The table's `width` becomes the least in which it can be read.
 */
function fitTable(table: Element): void {
  /** For how many rows more a cell goes on, by column. */
  let merged: number[] = [];
  let [columns, width] = [0, LEAST];
  for (const row of rowsOf(table)) {
    const next: number[] = [];
    const goOn = () => {
      const cells: Element[] = [];
      for (let rows = merged[next.length]; rows; rows = merged[next.length]) {
        next.push(rows - 1);
        cells.push(new Element('td', {}));
      }
      return cells;
    };
    const cells = row.children.flatMap(cell => {
      if (!isDomElement(cell) || !/^t[dh]$/.test(cell.name)) return cell;
      const before = goOn();
      const span = spanOf(cell.attribs.colspan, MOST_COLUMNS);
      const rows = spanOf(cell.attribs.rowspan, MOST_ROWS) - 1;
      next.push(...Array<number>(span).fill(rows));
      width = Math.max(width, Math.min(MOST, widthOf(cell)) / span);
      cell.attribs.class = `${cell.attribs.class ?? ''} columns-${span}`;
      return [...before, cell];
    });
    row.children = [...cells, ...goOn()];
    merged = next;
    columns = Math.max(columns, next.length);
  }
  table.attribs.width = String(columns * width);
}

export function fitTables(node: Document | Element): void {
  for (const child of node.children) {
    if (!isDomElement(child)) continue;
    fitTables(child);
    if (child.name === 'table') fitTable(child);
  }
}
