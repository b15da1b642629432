import { idle } from '../modules/strict.ts';
import { page } from '../page.ts';
import { listeners } from '../tree/events.ts';
import { shapes } from '../tree/layout.ts';
import { boundsOf, frameOf } from '../tree/measure.ts';
import { type Props, unwrap } from '../tree/node.ts';
import { layOutSoon } from '../tree/tree.ts';
import { uiManager } from '../tree/uiManager.ts';
import { refresh, views } from '../tree/view.ts';
import { arrive, type Machine } from './carried.ts';

interface Change {
  shadowNodeWrapper: object;
  updates: Props;
}

function updateProps(changes: Change[]): void {
  for (const { shadowNodeWrapper, updates } of changes) {
    const view = views.get(unwrap(shadowNodeWrapper).tag);
    if (!view) continue;
    view.animated = { ...view.animated, ...updates };
    refresh(view);
    if (shapes(updates)) layOutSoon();
  }
}

interface Handler {
  handle: (time: number, event: Props) => void;
  name: string;
  tag: number;
}

/** What reanimated asks of the phone, on either machine. */
export function nativeAnimations(at: Machine) {
  const handlers = new Map<number, Handler>();
  let last = 0;

  listeners.push((node, name, event) => {
    const eventName = name.replace(/^top/, 'on');
    for (const { handle, name: wanted, tag } of handlers.values()) {
      if (wanted !== eventName || (tag !== -1 && tag !== node.tag)) continue;
      handle(page.performance.now(), Object.assign(new at.global.Object(), event, { eventName }));
    }
  });

  const bindings = {
    _updateProps: updateProps,
    _maybeFlushUIUpdatesQueue() {},
    _getAnimationTimestamp: () => page.performance.now(),
    _dispatchCommand: uiManager.dispatchCommand,
    _measure(wrapper: object) {
      const node = unwrap(wrapper);
      const { left: x, top: y, width, height } = frameOf(node);
      const [pageX, pageY] = boundsOf(node);
      return Object.assign(new at.global.Object(), { x, y, width, height, pageX, pageY });
    },
    _obtainProp: (wrapper: object, name: string) => views.get(unwrap(wrapper).tag)?.props[name],
    _setGestureState() {},
    _notifyAboutProgress() {},
    _notifyAboutEnd() {},
  };

  const reanimated = {
    ...idle('markNodeAsRemovable setCSSEventHandler setDynamicFeatureFlag'),
    registerEventHandler(handler: unknown, name: string, tag: number): number {
      last += 1;
      handlers.set(last, { handle: arrive(handler, at) as Handler['handle'], name, tag });
      return last;
    },
    unregisterEventHandler: (id: number) => void handlers.delete(id),
    getStaticFeatureFlag: () => false,
    getSettledUpdates: () => [],
  };
  return { bindings, reanimated };
}
