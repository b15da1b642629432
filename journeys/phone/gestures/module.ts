import { emit } from '../modules/deviceEvents.ts';
import { page } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Node, Props } from '../tree/node.ts';
import { views } from '../tree/view.ts';
import { type Finger, type Gesture, judgePull, STATE, scrollsBeside, type Wish } from './gesture.ts';

const PULL = 'PanGestureHandler';
const TAP = 'TapGestureHandler';

const gestures = new Map<number, Gesture>();

/** The gestures that the app has put on views by their numbers; others stand in the props of a view around them. */
const attached = new Map<number, number[]>();

/** In which way the app wants to be told. */
const WAY = { none: 0, animations: 1, animated: 2, oldScript: 3, script: 4, detector: 5 };

function dataOf({ view }: Gesture, finger: Finger): Props {
  const { left = 0, top = 0 } = (view && views.get(view.tag)?.element.getBoundingClientRect()) ?? {};
  return {
    numberOfPointers: 1,
    pointerType: 0,
    x: finger.x - left,
    y: finger.y - top,
    absoluteX: finger.x,
    absoluteY: finger.y,
    translationX: finger.x - finger.startX,
    translationY: finger.y - finger.startY,
    velocityX: finger.velocityX,
    velocityY: finger.velocityY,
  };
}

function tell(gesture: Gesture, kind: 'Event' | 'StateChange', finger: Finger, more: Props = {}): void {
  const { tag: handlerTag, state, way, view, wish } = gesture;
  const data = dataOf(gesture, finger);
  const told = { handlerTag, state, ...more };
  if (way === WAY.script || way === WAY.oldScript) {
    emit(`onGestureHandler${kind}`, { ...data, ...told });
  } else if (view && way !== WAY.detector) {
    send(view, `topGestureHandler${kind}`, { ...data, ...told });
  } else if (view) {
    const animated = kind === 'Event' && wish.dispatchesAnimatedEvents ? 'Animated' : '';
    const whom = animated || (wish.dispatchesReanimatedEvents ? 'Reanimated' : '');
    send(view, `topGestureHandler${whom}${kind}`, { ...told, handlerData: data });
  }
}

function turn(gesture: Gesture, state: number, finger: Finger): void {
  const oldState = gesture.state;
  if (oldState === state) return;
  gesture.state = state;
  tell(gesture, 'StateChange', finger, { oldState });
}

/** The gestures on what the finger touches, the innermost first. */
function gesturesAt(nodes: Node[]): Gesture[] {
  return nodes.flatMap(node => {
    const tags = [...(attached.get(node.tag) ?? []), ...(node.props.handlerTags ?? [])];
    return tags.flatMap(tag => {
      const gesture = gestures.get(tag);
      if (!gesture || gesture.wish.enabled === false) return [];
      if (!attached.get(node.tag)?.includes(tag)) gesture.way = WAY.detector;
      gesture.view = node;
      return [gesture];
    });
  });
}

const together = (one: Gesture, other: Gesture) =>
  one.wish.simultaneousHandlers?.includes(other.tag) || other.wish.simultaneousHandlers?.includes(one.tag);

let following: Gesture[] = [];
let finger: Finger | undefined;

const isOpen = ({ state }: Gesture) => state === STATE.began || state === STATE.active;

const mustWait = (gesture: Gesture) =>
  following.some(other => isOpen(other) && gesture.wish.waitFor?.includes(other.tag));

/** One that begins ends the others, but those that it goes together with. */
function begin(gesture: Gesture, at: Finger): boolean {
  if (mustWait(gesture)) return false;
  if (following.some(other => other.state === STATE.active && !together(gesture, other))) {
    turn(gesture, STATE.failed, at);
    return false;
  }
  for (const other of following) {
    if (other !== gesture && isOpen(other) && !together(gesture, other)) turn(other, STATE.cancelled, at);
  }
  turn(gesture, STATE.active, at);
  return true;
}

/** Whoever has a pull takes the finger from all else; returns whether one has begun. */
export function moveFinger(x: number, y: number): boolean {
  if (!finger) return false;
  const now = page.performance.now();
  const past = Math.max(1, now - finger.moved) / 1000;
  const velocity = { velocityX: (x - finger.x) / past, velocityY: (y - finger.y) / past };
  Object.assign(finger, velocity, { x, y, moved: now });
  let begun = false;
  for (const gesture of following) {
    if (gesture.state === STATE.began) {
      const verdict = judgePull(gesture.wish, finger);
      if (gesture.name === TAP) {
        if (verdict !== 'waits') turn(gesture, STATE.failed, finger);
      } else if (verdict === 'fails') turn(gesture, STATE.failed, finger);
      else if (verdict === 'begins') begun = begin(gesture, finger) || begun;
    }
    if (gesture.state === STATE.active) tell(gesture, 'Event', finger);
  }
  return begun;
}

export function putFinger(nodes: Node[], x: number, y: number): void {
  const now = page.performance.now();
  const at = { startX: x, startY: y, x, y, velocityX: 0, velocityY: 0, began: now, moved: now };
  finger = at;
  following = gesturesAt(nodes).filter(({ name }) => name === PULL || name === TAP);
  for (const gesture of following) {
    gesture.state = STATE.undetermined;
    turn(gesture, STATE.began, at);
  }
}

const LONG = 500;

function endTap(gesture: Gesture, at: Finger): void {
  const { numberOfTaps = 1, maxDurationMs, maxDuration = maxDurationMs ?? LONG } = gesture.wish;
  gesture.taps += 1;
  const tooLong = page.performance.now() - at.began > maxDuration;
  const done = !tooLong && gesture.taps === numberOfTaps;
  if (done || tooLong) gesture.taps = 0;
  turn(gesture, done && begin(gesture, at) ? STATE.end : STATE.failed, at);
}

export function liftFinger(cancelled = false): void {
  const at = finger;
  finger = undefined;
  if (!at) return;
  for (const gesture of following) {
    if (cancelled && isOpen(gesture)) turn(gesture, STATE.cancelled, at);
    else if (gesture.state === STATE.active) turn(gesture, STATE.end, at);
    else if (gesture.state === STATE.began && gesture.name === TAP) endTap(gesture, at);
    else if (gesture.state === STATE.began) turn(gesture, STATE.failed, at);
  }
  following = [];
}

/** Tells the browser which way it may scroll where a pull is waited for. */
export function touchActionOf({ tag, props }: Node): string | undefined {
  const tags: number[] = [...(attached.get(tag) ?? []), ...(props.handlerTags ?? [])];
  const pulls = tags.flatMap(one => {
    const gesture = gestures.get(one);
    return gesture?.name === PULL && gesture.wish.enabled !== false ? [gesture.wish] : [];
  });
  return pulls.length > 0 ? scrollsBeside(pulls) : undefined;
}

const change = (tag: number, wish: Wish) => {
  const gesture = gestures.get(tag);
  if (gesture) gesture.wish = wish;
};

/** Recognises pulls and taps for the app. */
export const gestureModule = {
  installUIRuntimeBindings: () => true,
  createGestureHandler(name: string, tag: number, wish: Wish) {
    gestures.set(tag, { tag, name, wish, state: STATE.undetermined, way: WAY.none, taps: 0 });
  },
  attachGestureHandler(tag: number, view: number, way: number) {
    const gesture = gestures.get(tag);
    if (gesture) gesture.way = way;
    attached.set(view, [...(attached.get(view) ?? []), tag]);
  },
  setGestureHandlerConfig: change,
  updateGestureHandlerConfig: (tag: number, wish: Wish) =>
    change(tag, { ...gestures.get(tag)?.wish, ...wish }),
  configureRelations(tag: number, relations: Pick<Wish, 'waitFor' | 'simultaneousHandlers'>) {
    change(tag, { ...gestures.get(tag)?.wish, ...relations });
  },
  dropGestureHandler(tag: number) {
    gestures.delete(tag);
    for (const [view, tags] of attached) {
      const rest = tags.filter(one => one !== tag);
      if (rest.length > 0) attached.set(view, rest);
      else attached.delete(view);
    }
  },
  flushOperations() {},
};
