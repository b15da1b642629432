import { screen } from '../page.ts';
import { lettersOf, sizesOf } from '../tree/letters.ts';
import { linesOf, measureText, writeText } from '../tree/text.ts';
import { inlineView } from '../tree/tree.ts';
import { destroyView, type Kind } from '../tree/view.ts';

/** A paragraph: what stands in it flows as text. */
export const text: Kind = {
  drawsChildren: true,
  element() {
    const element = screen.createElement('div');
    element.className = 'view text';
    element.dir = 'auto';
    return element;
  },
  update(view, props) {
    const sizes = sizesOf(props);
    const letters = lettersOf(props, sizes) + linesOf(props);
    view.looks += `;${letters}`;
    for (const child of view.children.splice(0)) destroyView(child);
    view.element.replaceChildren();
    writeText(view.element, view.node.children, sizes, node => inlineView(view, node));
    const html = view.element.innerHTML;
    view.box.setMeasureFunc((width, mode) => {
      const size = measureText(letters, html, mode === 0 ? Number.NaN : width);
      return mode === 1 ? { ...size, width } : size;
    });
    view.box.markDirty();
  },
};
