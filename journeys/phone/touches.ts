import { isIPhone } from './device.ts';
import { liftFinger, moveFinger, putFinger } from './gestures/module.ts';
import { emit } from './modules/deviceEvents.ts';
import { page, screen, soon } from './page.ts';
import { send } from './tree/events.ts';
import { boundsOf } from './tree/measure.ts';
import type { Node, Props } from './tree/node.ts';
import { nodesAround } from './tree/view.ts';

/** Presses what the phone would: the nearest view that can be. */
function press(target: EventTarget | null): void {
  const node = nodesAround(target as Element).find(({ props }) => props.onClick);
  if (node) send(node, 'topClick');
}

/** Android has a button for it, an iPhone a gesture of its screen reader. */
function goBack(from: EventTarget | null): void {
  const layer = nodesAround(from as Element).find(({ props }) => props.onAccessibilityEscape);
  if (!isIPhone) emit('hardwareBackPress');
  else if (layer) send(layer, 'topAccessibilityEscape');
}

const STEPS: Record<string, string> = {
  ArrowRight: 'increment',
  ArrowUp: 'increment',
  ArrowLeft: 'decrement',
  ArrowDown: 'decrement',
};

/** Apps for iPhones hear of no key, but the system turns some into what its screen reader asks for. */
function pressKey(node: Node, key: string): void {
  if (!isIPhone) send(node, 'topKeyDown', { key });
  else if (STEPS[key] && node.props.accessibilityActions) {
    send(node, 'topAccessibilityAction', { actionName: STEPS[key] });
  }
}

interface Finger {
  /** Where it has come down: its events go there until it leaves. */
  node: Node;
  left: number;
  top: number;
  touch: Props;
}

const fingers = new Map<number, Finger>();

function touchOf(event: PointerEvent, { node, left, top }: Omit<Finger, 'touch'>): Props {
  const { clientX, clientY, pointerId } = event;
  return {
    target: node.tag,
    identifier: pointerId % 20,
    pageX: clientX,
    pageY: clientY,
    locationX: clientX - left,
    locationY: clientY - top,
    timestamp: event.timeStamp,
  };
}

function tell(event: PointerEvent, name: string): void {
  const finger = fingers.get(event.pointerId);
  if (!finger) return;
  const touch = touchOf(event, finger);
  finger.touch = touch;
  if (/End|Cancel/.test(name)) fingers.delete(event.pointerId);
  const touches = [...fingers.values()].map(one => one.touch);
  const targetTouches = touches.filter(({ target }) => target === finger.node.tag);
  send(finger.node, name, { ...touch, touches, targetTouches, changedTouches: [touch] });
}

function follow(event: PointerEvent): void {
  const { type, pointerId, clientX, clientY } = event;
  if (type === 'pointermove') {
    // A pull that has begun takes the finger from the buttons.
    if (moveFinger(pointerId, clientX, clientY)) tell(event, 'topTouchCancel');
    tell(event, 'topTouchMove');
  } else {
    const lifted = type === 'pointerup';
    tell(event, lifted ? 'topTouchEnd' : 'topTouchCancel');
    liftFinger(pointerId, !lifted);
  }
}

const isField = (target: EventTarget | null) =>
  target instanceof page.HTMLInputElement || target instanceof page.HTMLTextAreaElement;

/**
 * Hands on to the app what a finger does on the screen, and what the keys do in its place. The app hears of it once the
 * page has done its own part, as what it removes at once could not be clicked any more.
 */
export function followFingers(): void {
  screen.addEventListener('pointerdown', event => {
    const touched = nodesAround(event.target as Element);
    const [node] = touched;
    if (event.button !== 0 || !node) return;
    const [left, top] = boundsOf(node);
    soon(() => {
      fingers.set(event.pointerId, { node, left, top, touch: {} });
      putFinger(event.pointerId, touched, event.clientX, event.clientY);
      tell(event, 'topTouchStart');
    });
  });
  // On a phone only a field takes the keyboard from another one.
  screen.addEventListener('mousedown', event => {
    if (isField(screen.activeElement) && !isField(event.target)) event.preventDefault();
  });
  for (const type of ['pointermove', 'pointerup', 'pointercancel']) {
    screen.addEventListener(type, event => soon(() => follow(event as PointerEvent)));
  }
  page.addEventListener('keydown', event => {
    if (event.key === 'Escape') return goBack(event.target);
    const [focused] = nodesAround(event.target as Element);
    if (focused) pressKey(focused, event.key);
    if (isField(event.target) || !/^(Enter| )$/.test(event.key)) return;
    event.preventDefault();
    press(event.target);
  });
  // A screen reader presses without a finger.
  screen.addEventListener('click', event => event.detail === 0 && !event.isTrusted && press(event.target));
}
