import { kinds } from '../components/kinds.ts';
import { notPlayed, stop } from '../modules/strict.ts';
import { screen, soon } from '../page.ts';
import { send } from './events.ts';
import { calculate, createBox, windowSize } from './layout.ts';
import type { Node } from './node.ts';
import { createView, destroyView, dress, type Frame, type Kind, owners, refresh, type View } from './view.ts';

const root = {
  children: [] as View[],
  box: createBox(),
};

function kindOf({ name, props }: Node): Kind {
  if (name === 'RCTRawText') stop(`a phone closes the app at "${props.text}", which stands outside a Text`);
  return kinds[name] ?? notPlayed(`the view ${name}`);
}

function build(node: Node): View {
  const view = createView(node, kindOf(node));
  if (!view.kind.drawsChildren) putChildren(view, node.children);
  return view;
}

/** Brings a view to a newer version of its node. */
function update(view: View, node: Node): void {
  const before = view.node;
  if (before === node) return;
  view.node = node;
  owners.set(view.element, node);
  const changed = before.props !== node.props;
  if (changed) view.direct = {};
  if (changed || view.kind.drawsChildren) refresh(view);
  if (!view.kind.drawsChildren) putChildren(view, node.children);
}

interface Parent {
  children: View[];
  box: View['box'];
  element?: View['element'];
}

function putChildren(parent: Parent, nodes: readonly Node[]): void {
  const before = parent.children;
  const known = new Map(before.map(view => [view.node.tag, view]));
  const now = nodes.map(node => {
    const view = known.get(node.tag);
    if (!view) return build(node);
    known.delete(node.tag);
    update(view, node);
    return view;
  });
  const moved = now.length !== before.length || now.some((view, place) => view !== before[place]);
  if (!moved) return;
  for (const view of before) parent.box.removeChild(view.box);
  for (const view of known.values()) {
    destroyView(view);
    view.box.freeRecursive();
  }
  parent.children = now;
  const into = parent.element ?? screen.body;
  let last: Element | undefined;
  for (const [place, view] of now.entries()) {
    parent.box.insertChild(view.box, place);
    view.parent = parent.element ? (parent as View) : undefined;
    if (view.kind.covers) {
      if (!view.element.isConnected) screen.body.append(view.element);
      continue;
    }
    // An element that is put in its own place again would lose its focus and its scrolling.
    const next: Element | null = last ? last.nextElementSibling : into.firstElementChild;
    if (next !== view.element) into.insertBefore(view.element, next);
    last = view.element;
  }
  if (parent.element) (parent as View).kind.arrange?.(parent as View);
}

/** A view that stands in a line of text, as a letter does. */
export function inlineView(paragraph: View, node: Node): Element {
  const view = build(node);
  calculate(view.box);
  place(view);
  view.parent = paragraph;
  paragraph.children.push(view);
  const { width, height } = view.frame ?? { width: 0, height: 0 };
  const room = screen.createElement('span');
  room.style.cssText = `display:inline-block;position:relative;width:${width}px;height:${height}px`;
  room.append(view.element);
  return room;
}

const same = (one: Frame | undefined, other: Frame) =>
  one !== undefined &&
  one.left === other.left &&
  one.top === other.top &&
  one.width === other.width &&
  one.height === other.height;

function place(view: View): void {
  const { box, kind } = view;
  if (!box.hasNewLayout()) return;
  box.markLayoutSeen();
  const { left, top, width, height } = box.getComputedLayout();
  const frame = kind.covers ? { left: 0, top: 0, width, height } : { left, top, width, height };
  if (!same(view.frame, frame)) {
    view.frame = frame;
    dress(view);
    kind.place?.(view, frame);
    if (view.node.props.onLayout) tellPlace(view);
  }
  if (!kind.drawsChildren) for (const child of view.children) place(child);
  if (!view.appeared) {
    view.appeared = true;
    kind.appear?.(view);
  }
}

function tellPlace(view: View): void {
  soon(() => {
    if (!view.frame || !view.element.isConnected) return;
    const { left: x, top: y, width, height } = view.frame;
    send(view.node, 'topLayout', { layout: { x, y, width, height } });
  });
}

function layOut(): void {
  const { width, height } = windowSize();
  root.box.setWidth(width);
  root.box.setHeight(height);
  calculate(root.box, width, height);
  for (const view of root.children) place(view);
}

let asked = false;

/** After a change that React did not make. */
export function layOutSoon(): void {
  if (asked) return;
  asked = true;
  soon(() => {
    asked = false;
    layOut();
  });
}

export function show(nodes: readonly Node[]): void {
  putChildren(root, nodes);
  layOut();
}
