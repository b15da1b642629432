import type { Node } from './node.ts';
import { type Frame, views } from './view.ts';

const NOWHERE: Frame = { left: 0, top: 0, width: 0, height: 0 };

type Bounds = [x: number, y: number, width: number, height: number];

/** Where a view stands in the one around it. */
export const frameOf = (node: Node) => views.get(node.tag)?.frame ?? NOWHERE;

/** Where a view stands on the screen, as scrolled and moved as it is. */
export function boundsOf(node: Node): Bounds {
  const bounds = views.get(node.tag)?.element.getBoundingClientRect();
  return bounds ? [bounds.x, bounds.y, bounds.width, bounds.height] : [0, 0, 0, 0];
}

/** Where a view stands within another one, however far what is between them is scrolled. */
export function boundsIn(node: Node, outer: Node): Bounds {
  const { width, height } = frameOf(node);
  let [x, y] = [0, 0];
  for (let view = views.get(node.tag); view; view = view.parent) {
    if (view.node.tag === outer.tag) return [x, y, width, height];
    x += (view.frame?.left ?? 0) + (view.aside ?? 0);
    y += view.frame?.top ?? 0;
  }
  const [left, top] = boundsOf(outer);
  const [pageX, pageY] = boundsOf(node);
  return [pageX - left, pageY - top, width, height];
}

export function scrolledOf(node: Node): [number, number] {
  const element = views.get(node.tag)?.element;
  return element ? [element.scrollLeft, element.scrollTop] : [0, 0];
}

export function scrollSizeOf(node: Node): [number, number] {
  const element = views.get(node.tag)?.element;
  return element ? [element.scrollWidth, element.scrollHeight] : [0, 0];
}

export function innerSizeOf(node: Node): [number, number] {
  const { width, height } = frameOf(node);
  return [width, height];
}
