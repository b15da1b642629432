import { notPlayed } from '../modules/strict.ts';
import { currentPriority, PRIORITY, tellReact } from './events.ts';
import { shapes } from './layout.ts';
import { boundsIn, boundsOf, frameOf, innerSizeOf, scrolledOf, scrollSizeOf } from './measure.ts';
import { type Node, unwrap as of, type Props, withProps, wrap } from './node.ts';
import { layOutSoon, show } from './tree.ts';
import { nodesAround, pieces, refresh, views } from './view.ts';

type Measured = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;

function measure(wrapper: object, done: Measured): void {
  const { left, top, width, height } = frameOf(of(wrapper));
  const [pageX, pageY] = boundsOf(of(wrapper));
  done(left, top, width, height, pageX, pageY);
}

function measureInWindow(wrapper: object, done: (...bounds: number[]) => void): void {
  done(...boundsOf(of(wrapper)));
}

function measureLayout(wrapper: object, relative: object, _: unknown, done: (...bounds: number[]) => void) {
  done(...boundsIn(of(wrapper), of(relative)));
}

/** Changes a view past React, until React next changes it. */
function setNativeProps(wrapper: object, changes: Props): void {
  const view = views.get(of(wrapper).tag);
  if (!view) return;
  view.direct = { ...view.direct, ...changes };
  refresh(view);
  if (shapes(changes)) layOutSoon();
}

function dispatchCommand(wrapper: object, name: string, args: never[]): void {
  const view = views.get(of(wrapper).tag);
  if (!view) return;
  const command = view.kind.commands?.[name] ?? notPlayed(`${view.node.name}.${name}`);
  command(view, ...args);
}

/** A screen reader is led where the keyboard would go. */
function sendAccessibilityEvent(wrapper: object, name: string): void {
  const element = views.get(of(wrapper).tag)?.element;
  if (name !== 'focus' || !element) return;
  if (element.tabIndex < 0) element.setAttribute('tabindex', '-1');
  element.focus({ preventScroll: true });
}

const copy = (wrapper: object, changes: Partial<Node>) => wrap({ ...of(wrapper), ...changes });

/** Where React makes and changes the native views. */
export const uiManager = {
  createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
    wrap({ tag, name, props: withProps({ props: {} } as Node, props).props, handle, children: [] }),
  cloneNode: (node: object) => copy(node, { children: [...of(node).children] }),
  cloneNodeWithNewChildren: (node: object) => copy(node, { children: [] }),
  cloneNodeWithNewProps: (node: object, props: Props) => wrap(withProps(of(node), props)),
  cloneNodeWithNewChildrenAndProps: (node: object, props: Props) =>
    wrap({ ...withProps(of(node), props), children: [] }),
  createChildSet: () => [] as Node[],
  appendChild(node: object, child: object) {
    of(node).children.push(of(child));
    return node;
  },
  appendChildToSet: (set: Node[], child: object) => void set.push(of(child)),
  completeRoot: (_root: number, set: Node[]) => show(set),
  registerEventHandler: tellReact,
  unstable_DefaultEventPriority: PRIORITY.default,
  unstable_DiscreteEventPriority: PRIORITY.discrete,
  unstable_ContinuousEventPriority: PRIORITY.continuous,
  unstable_IdleEventPriority: PRIORITY.idle,
  unstable_getCurrentEventPriority: currentPriority,
  measure,
  measureInWindow,
  measureLayout,
  getBoundingClientRect: (node: object) => boundsOf(of(node)),
  setNativeProps,
  dispatchCommand,
  setIsJSResponder() {},
  sendAccessibilityEvent,
  configureNextLayoutAnimation() {},
  findShadowNodeByTag_DEPRECATED: (tag: number) => {
    const view = views.get(tag);
    return view ? wrap(view.node) : null;
  },
  findNodeAtPoint() {},
  compareDocumentPosition: () => 0,
};

function getParentNode(wrapper: object): unknown {
  const { tag } = of(wrapper);
  const parent = views.get(tag)?.parent?.node ?? nodesAround(pieces.get(tag)?.parentElement)[0];
  return parent?.handle ?? null;
}

const elementOf = (node: object) => views.get(of(node).tag)?.element;

/** What the app asks of a view through its reference. */
export const elements = {
  measure,
  measureInWindow,
  measureLayout,
  setNativeProps,
  getBoundingClientRect: (node: object) => boundsOf(of(node)),
  getOffset: (node: object) => {
    const { left, top } = frameOf(of(node));
    return [null, top, left];
  },
  getScrollPosition: (node: object) => scrolledOf(of(node)),
  getScrollSize: (node: object) => scrollSizeOf(of(node)),
  getInnerSize: (node: object) => innerSizeOf(of(node)),
  getBorderWidth: () => [0, 0, 0, 0],
  getTagName: (node: object) => `RN:${of(node).name}`,
  getTextContent: (node: object) => elementOf(node)?.textContent ?? '',
  getParentNode,
  getChildNodes: (node: object) => (views.get(of(node).tag)?.children ?? []).map(child => child.node.handle),
  isConnected: (node: object) => views.has(of(node).tag),
  compareDocumentPosition: (one: object, other: object) => {
    const [first, second] = [elementOf(one), elementOf(other)];
    return first && second ? first.compareDocumentPosition(second) : 1;
  },
  hasPointerCapture: () => false,
  setPointerCapture() {},
  releasePointerCapture() {},
  linkRootNode: () => null,
  getElementById: () => null,
};
