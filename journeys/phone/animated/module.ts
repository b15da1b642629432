import { emit } from '../modules/deviceEvents.ts';
import { page, soon } from '../page.ts';
import { listeners } from '../tree/events.ts';
import { shapes } from '../tree/layout.ts';
import type { Props } from '../tree/node.ts';
import { layOutSoon } from '../tree/tree.ts';
import { refresh, views } from '../tree/view.ts';
import { type Motion, moving } from './motion.ts';
import { type AnimatedNode, type Config, nodes, readNode } from './nodes.ts';

const nodeOf = (tag: number) => nodes.get(tag) as AnimatedNode;

function draw({ view: tag }: AnimatedNode, props: Props): void {
  const view = tag === undefined ? undefined : views.get(tag);
  if (!view) return;
  view.animated = { ...view.animated, ...props };
  refresh(view);
  if (shapes(props)) layOutSoon();
}

/** Draws all that follows from a value. */
function spread(tag: number): void {
  const node = nodes.get(tag);
  if (!node) return;
  if (node.listened) emit('onAnimatedValueUpdate', { tag, value: node.value, offset: node.offset });
  if (node.config.type === 'props') draw(node, readNode(tag) as Props);
  for (const child of node.children) spread(child);
}

function setValue(tag: number, value: number): void {
  nodeOf(tag).value = value;
  spread(tag);
}

type End = (result: { finished: boolean; value?: number; offset?: number }) => void;
interface Run {
  tag: number;
  end?: End;
}

const running = new Map<number, Run>();

function stop(id: number, finished: boolean): void {
  const run = running.get(id);
  if (!run) return;
  running.delete(id);
  const { value, offset } = nodeOf(run.tag) ?? { value: 0, offset: 0 };
  soon(() => run.end?.({ finished, value, offset }));
}

function start(id: number, tag: number, motion: Motion, end?: End): void {
  for (const [other, run] of running) if (run.tag === tag) stop(other, false);
  running.set(id, { tag, end });
  const from = nodeOf(tag).value;
  const after = moving(from, motion);
  let rounds = motion.iterations ?? 1;
  let began: number | undefined;
  const step = () => {
    if (!running.has(id) || !nodes.has(tag)) return;
    began ??= page.performance.now();
    const { value, rests } = after(page.performance.now() - began);
    setValue(tag, value);
    if (rests) {
      rounds -= 1;
      if (rounds === 0) return stop(id, true);
      began = undefined;
    }
    page.requestAnimationFrame(step);
  };
  step();
}

interface Followed {
  view: number;
  event: string;
  path: string[];
  tag: number;
}

let followed: Followed[] = [];

listeners.push((node, name, event) => {
  for (const { view, event: wanted, path, tag } of followed) {
    if (view !== node.tag || wanted.replace(/^on/, 'top') !== name) continue;
    const value = path.reduce<unknown>((inner, key) => (inner as Props | undefined)?.[key], event);
    if (typeof value === 'number' && nodes.has(tag)) setValue(tag, value);
  }
});

/** Moves views without the app's help, as it has asked for. */
export const animatedModule = {
  startOperationBatch() {},
  finishOperationBatch() {},
  createAnimatedNode(tag: number, config: Config) {
    nodes.set(tag, { config, children: new Set(), value: config.value ?? 0, offset: config.offset ?? 0 });
  },
  updateAnimatedNodeConfig(tag: number, config: Config) {
    nodeOf(tag).config = config;
    spread(tag);
  },
  getValue: (tag: number, done: (value: number) => void) => done(nodeOf(tag).value),
  startListeningToAnimatedNodeValue(tag: number) {
    nodeOf(tag).listened = true;
  },
  stopListeningToAnimatedNodeValue(tag: number) {
    const node = nodes.get(tag);
    if (node) node.listened = false;
  },
  connectAnimatedNodes(parent: number, child: number) {
    nodeOf(parent).children.add(child);
    nodeOf(child).parent = parent;
  },
  disconnectAnimatedNodes(parent: number, child: number) {
    nodes.get(parent)?.children.delete(child);
  },
  startAnimatingNode: start,
  stopAnimation: (id: number) => stop(id, false),
  setAnimatedNodeValue(tag: number, value: number) {
    for (const [id, run] of running) if (run.tag === tag) stop(id, false);
    setValue(tag, value);
  },
  setAnimatedNodeOffset(tag: number, offset: number) {
    nodeOf(tag).offset = offset;
    spread(tag);
  },
  flattenAnimatedNodeOffset(tag: number) {
    const node = nodeOf(tag);
    node.value += node.offset;
    node.offset = 0;
  },
  extractAnimatedNodeOffset(tag: number) {
    const node = nodeOf(tag);
    node.offset += node.value;
    node.value = 0;
  },
  connectAnimatedNodeToView(tag: number, view: number) {
    nodeOf(tag).view = view;
    // The view itself may only stand after this.
    soon(() => spread(tag));
  },
  disconnectAnimatedNodeFromView(tag: number) {
    const node = nodes.get(tag);
    if (node) node.view = undefined;
  },
  restoreDefaultValues(tag: number) {
    const view = views.get(nodes.get(tag)?.view ?? -1);
    if (!view) return;
    view.animated = {};
    refresh(view);
  },
  dropAnimatedNode: (tag: number) => void nodes.delete(tag),
  addAnimatedEventToView(
    view: number,
    event: string,
    { nativeEventPath: path, animatedValueTag: tag }: { nativeEventPath: string[]; animatedValueTag: number },
  ) {
    followed.push({ view, event, path, tag });
  },
  removeAnimatedEventFromView(view: number, event: string, tag: number) {
    followed = followed.filter(one => one.view !== view || one.event !== event || one.tag !== tag);
  },
  // The app asks whether there is a quicker way.
  queueAndExecuteBatchedOperations: undefined,
};
