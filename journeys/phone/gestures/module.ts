import { emit } from '../modules/deviceEvents.ts';
import { page } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Node, Props } from '../tree/node.ts';
import { views } from '../tree/view.ts';
import {
  changeFingers,
  type Gesture,
  type Hand,
  judgePinch,
  judgePull,
  moveHand,
  newHand,
  STATE,
  scrollsBeside,
  type Wish,
} from './gesture.ts';

const PULL = 'PanGestureHandler';
const TAP = 'TapGestureHandler';
const HOLD = 'LongPressGestureHandler';
const PINCH = 'PinchGestureHandler';
const KNOWN = [PULL, TAP, HOLD, PINCH];

const gestures = new Map<number, Gesture>();

/** The gestures that the app has put on views by their numbers; others stand in the props of a view around them. */
const attached = new Map<number, number[]>();

/** In which way the app wants to be told. */
const WAY = { none: 0, animations: 1, animated: 2, oldScript: 3, script: 4, detector: 5 };

function dataOf({ view }: Gesture, hand: Hand): Props {
  const { left = 0, top = 0 } = (view && views.get(view.tag)?.element.getBoundingClientRect()) ?? {};
  const [x, y] = [hand.x - left, hand.y - top];
  return {
    numberOfPointers: hand.fingers.size,
    pointerType: 0,
    x,
    y,
    absoluteX: hand.x,
    absoluteY: hand.y,
    translationX: hand.x - hand.startX,
    translationY: hand.y - hand.startY,
    velocityX: hand.velocityX,
    velocityY: hand.velocityY,
    scale: hand.startSpan ? hand.span / hand.startSpan : 1,
    focalX: x,
    focalY: y,
    velocity: 0,
  };
}

function tell(gesture: Gesture, kind: 'Event' | 'StateChange', hand: Hand, more: Props = {}): void {
  const { tag: handlerTag, state, way, view, wish } = gesture;
  const data = dataOf(gesture, hand);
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

function turn(gesture: Gesture, state: number, hand: Hand): void {
  const oldState = gesture.state;
  if (oldState === state) return;
  gesture.state = state;
  tell(gesture, 'StateChange', hand, { oldState });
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
let hand: Hand | undefined;

const isOpen = ({ state }: Gesture) => state === STATE.began || state === STATE.active;

const mustWait = (gesture: Gesture) =>
  following.some(other => isOpen(other) && gesture.wish.waitFor?.includes(other.tag));

/** One that begins ends the others, but those that it goes together with. */
function begin(gesture: Gesture, at: Hand): boolean {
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

const STILL = [TAP, HOLD];

function judge({ name, wish }: Gesture, at: Hand): 'waits' | 'begins' | 'fails' {
  if (name === PINCH) return judgePinch(at);
  const verdict = judgePull(wish, at);
  return STILL.includes(name) && verdict !== 'waits' ? 'fails' : verdict;
}

/** Whoever has a pull takes the fingers from all else; returns whether one has begun. */
export function moveFinger(id: number, x: number, y: number): boolean {
  if (!hand?.fingers.has(id)) return false;
  moveHand(hand, id, [x, y], page.performance.now());
  let begun = false;
  for (const gesture of following) {
    if (gesture.state === STATE.began) {
      const verdict = judge(gesture, hand);
      if (verdict === 'fails') turn(gesture, STATE.failed, hand);
      else if (verdict === 'begins') begun = begin(gesture, hand) || begun;
    }
    if (gesture.state === STATE.active) tell(gesture, 'Event', hand);
  }
  return begun;
}

/** Another finger begins a pinch, and ends what is done with fewer. */
function joinHand(at: Hand, id: number, x: number, y: number): void {
  changeFingers(at, id, [x, y]);
  for (const gesture of following) {
    const { name, state, wish } = gesture;
    const most = wish.maxPointers ?? (STILL.includes(name) ? 1 : 10);
    if (name === PINCH) turn(gesture, STATE.began, at);
    else if (isOpen(gesture) && at.fingers.size > most) {
      turn(gesture, state === STATE.active ? STATE.end : STATE.failed, at);
    }
  }
}

function start(gesture: Gesture, at: Hand): void {
  gesture.state = STATE.undetermined;
  if (gesture.name !== PINCH) turn(gesture, STATE.began, at);
  if (gesture.name !== HOLD) return;
  setTimeout(() => {
    if (hand === at && gesture.state === STATE.began) begin(gesture, at);
  }, gesture.wish.minDurationMs ?? LONG);
}

export function putFinger(id: number, nodes: Node[], x: number, y: number): void {
  if (hand) joinHand(hand, id, x, y);
  else {
    hand = newHand(id, [x, y], page.performance.now());
    following = gesturesAt(nodes).filter(({ name }) => KNOWN.includes(name));
    for (const gesture of following) start(gesture, hand);
  }
}

const LONG = 500;

function endTap(gesture: Gesture, at: Hand): void {
  const { numberOfTaps = 1, maxDurationMs, maxDuration = maxDurationMs ?? LONG } = gesture.wish;
  gesture.taps += 1;
  const tooLong = page.performance.now() - at.began > maxDuration;
  const done = !tooLong && gesture.taps === numberOfTaps;
  if (done || tooLong) gesture.taps = 0;
  turn(gesture, done && begin(gesture, at) ? STATE.end : STATE.failed, at);
}

function leaveHand(at: Hand, id: number): void {
  changeFingers(at, id);
  const pinch = following.find(({ name }) => name === PINCH);
  if (at.fingers.size > 1 || !pinch || !isOpen(pinch)) return;
  turn(pinch, pinch.state === STATE.active ? STATE.end : STATE.failed, at);
}

function endOf(gesture: Gesture, at: Hand, cancelled: boolean): void {
  const { name, state } = gesture;
  if (!isOpen(gesture)) return;
  if (cancelled) turn(gesture, STATE.cancelled, at);
  else if (state === STATE.active) turn(gesture, STATE.end, at);
  else if (name === TAP) endTap(gesture, at);
  else turn(gesture, STATE.failed, at);
}

export function liftFinger(id: number, cancelled = false): void {
  const at = hand;
  if (!at?.fingers.has(id)) return;
  if (at.fingers.size > 1) return void leaveHand(at, id);
  hand = undefined;
  for (const gesture of following) endOf(gesture, at, cancelled);
  following = [];
}

/** Tells the browser which way it may scroll where a pull is waited for. */
export function touchActionOf({ tag, props }: Node): string | undefined {
  const tags: number[] = [...(attached.get(tag) ?? []), ...(props.handlerTags ?? [])];
  const all = tags.flatMap(one => gestures.get(one) ?? []).filter(({ wish }) => wish.enabled !== false);
  if (all.some(({ name }) => name === PINCH)) return 'none';
  const pulls = all.filter(({ name }) => name === PULL).map(({ wish }) => wish);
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
