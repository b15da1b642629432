import { Edge } from 'yoga-layout';
import { screen } from '../page.ts';
import { accessOf, setAttributes } from './access.ts';
import { type Box, createBox, shapeBox } from './layout.ts';
import { drawnBorder, looksOf } from './looks.ts';
import type { Node, Props } from './node.ts';

export interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** What is particular to the views of one native name. */
export interface Kind {
  element?(view: View): HTMLElement | SVGElement;
  /** After the props have changed. */
  update?(view: View, props: Props, before: Props): void;
  /** After the view has got its place, or another one. */
  place?(view: View, frame: Frame): void;
  /** After the view and all in it stand for the first time. */
  appear?(view: View): void;
  leave?(view: View): void;
  /** After views in it have come or gone. */
  arrange?(view: View): void;
  /** Measures or looks that a view of this kind has by itself. */
  defaults?: Props;
  /** The views in it are drawn by the kind itself, and have no place of their own. */
  drawsChildren?: boolean;
  /** It lies over the whole screen, wherever it stands in the tree. */
  covers?: boolean;
  commands?: Record<string, (view: View, ...args: never[]) => void>;
}

/** A view as it stands on the screen: one for all the versions of a node. */
export interface View {
  node: Node;
  kind: Kind;
  element: HTMLElement | SVGElement;
  box: Box;
  parent?: View;
  children: View[];
  frame?: Frame;
  /** How far to the side its parent has put it. */
  aside?: number;
  /** What animations have set over the props, until the view goes. */
  animated: Props;
  /** What the app has set past React, until React next changes the view. */
  direct: Props;
  /** The props with all that lies over them. */
  props: Props;
  attributes: Record<string, string | undefined>;
  looks: string;
  appeared: boolean;
}

/** The views on the screen by their tag. */
export const views = new Map<number, View>();

/** Whose view, or piece of text, an element is. */
export const owners = new WeakMap<Element, Node>();

/** The pieces of text within others by their tag. */
export const pieces = new Map<number, Element>();

/** The nodes that an element stands in, the innermost first. */
export function nodesAround(from: Element | null | undefined): Node[] {
  const nodes: Node[] = [];
  for (let element = from; element; element = element.parentElement) {
    const node = owners.get(element);
    if (node) nodes.push(node);
  }
  return nodes;
}

const plain = () => {
  const element = screen.createElement('div');
  element.className = 'view';
  return element;
};

export function createView(node: Node, kind: Kind): View {
  const view: View = {
    node,
    kind,
    element: undefined as never,
    box: createBox(),
    children: [],
    animated: {},
    direct: {},
    props: {},
    attributes: {},
    looks: '',
    appeared: false,
  };
  view.element = kind.element?.(view) ?? plain();
  owners.set(view.element, node);
  views.set(node.tag, view);
  refresh(view);
  return view;
}

/** Draws a view anew after its props or what lies over them has changed. */
export function refresh(view: View): void {
  const before = view.props;
  const props = { ...view.kind.defaults, ...view.node.props, ...view.direct, ...view.animated };
  view.props = props;
  shapeBox(view.box, props);
  const attributes = accessOf(props);
  setAttributes(view.element, view.attributes, attributes);
  view.attributes = attributes;
  view.looks = looksOf(props);
  view.kind.update?.(view, props, before);
  dress(view);
}

const SIDES = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left];

function paddingOf(box: Box, edge: Edge): number {
  const border = box.getComputedBorder(edge);
  return Math.max(0, box.getComputedPadding(edge) + border - drawnBorder(border));
}

function placeOf({ element, frame, parent, kind, box, aside = 0 }: View): string {
  if (!frame) return '';
  // A page counts from inside the border, a phone from its outer edge.
  const border = (edge: Edge) =>
    parent && !kind.covers ? drawnBorder(parent.box.getComputedBorder(edge)) : 0;
  const css = [
    `left:${frame.left + aside - border(Edge.Left)}px`,
    `top:${frame.top - border(Edge.Top)}px`,
    // The places of boxes are rounded; a line of text must not break by it.
    `width:${frame.width + (element.classList.contains('text') ? 0.4 : 0)}px`,
    `height:${frame.height}px`,
  ];
  if (kind.drawsChildren) css.push(`padding:${SIDES.map(edge => `${paddingOf(box, edge)}px`).join(' ')}`);
  return `${css.join(';')};`;
}

/** Writes place and looks together: each would wipe out the other. */
export function dress(view: View): void {
  const { element, looks } = view;
  const css = placeOf(view) + looks;
  if (element.getAttribute('style') !== css) element.setAttribute('style', css);
}

export function destroyView(view: View): void {
  view.kind.leave?.(view);
  for (const child of view.children) destroyView(child);
  views.delete(view.node.tag);
  view.element.remove();
  view.parent = undefined;
}
