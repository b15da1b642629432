import type { Node } from '../tree/node.ts';

export const STATE = { undetermined: 0, failed: 1, began: 2, cancelled: 3, active: 4, end: 5 };

/** What the app wants to know of a finger, and from when on. */
export interface Wish {
  enabled?: boolean;
  activeOffsetXStart?: number;
  activeOffsetXEnd?: number;
  activeOffsetYStart?: number;
  activeOffsetYEnd?: number;
  failOffsetXStart?: number;
  failOffsetXEnd?: number;
  failOffsetYStart?: number;
  failOffsetYEnd?: number;
  minDist?: number;
  maxPointers?: number;
  maxDuration?: number;
  maxDurationMs?: number;
  minDurationMs?: number;
  numberOfTaps?: number;
  dispatchesReanimatedEvents?: boolean;
  dispatchesAnimatedEvents?: boolean;
  waitFor?: number[];
  simultaneousHandlers?: number[];
}

export interface Gesture {
  tag: number;
  name: string;
  wish: Wish;
  state: number;
  /** How the app wants to be told, and through which view. */
  way: number;
  view?: Node;
  taps: number;
}

type Point = [x: number, y: number];

/** The fingers on the screen taken together: the way of their middle, and how far they are apart. */
export interface Hand {
  fingers: Map<number, Point>;
  startX: number;
  startY: number;
  x: number;
  y: number;
  velocityX: number;
  velocityY: number;
  span: number;
  startSpan: number;
  began: number;
  moved: number;
}

function spread(fingers: Hand['fingers']) {
  const points = [...fingers.values()];
  const [x = 0, y = 0] = [0, 1].map(
    axis => points.reduce((sum, at) => sum + (at[axis] ?? 0), 0) / points.length,
  );
  const [first = [0, 0], second = first] = points;
  return { x, y, span: Math.hypot(first[0] - second[0], first[1] - second[1]) };
}

export function newHand(id: number, point: Point, now: number): Hand {
  const [x, y] = point;
  const still = { velocityX: 0, velocityY: 0, span: 0, startSpan: 0 };
  return { fingers: new Map([[id, point]]), startX: x, startY: y, x, y, ...still, began: now, moved: now };
}

/** A finger more or less is no movement. */
export function changeFingers(hand: Hand, id: number, point?: Point): void {
  if (point) hand.fingers.set(id, point);
  else hand.fingers.delete(id);
  const { x, y, span } = spread(hand.fingers);
  const [startX, startY] = [hand.startX + x - hand.x, hand.startY + y - hand.y];
  Object.assign(hand, { x, y, span, startX, startY, startSpan: span });
}

export function moveHand(hand: Hand, id: number, point: Point, now: number): void {
  hand.fingers.set(id, point);
  const { x, y, span } = spread(hand.fingers);
  const past = Math.max(1, now - hand.moved) / 1000;
  const velocity = { velocityX: (x - hand.x) / past, velocityY: (y - hand.y) / past };
  Object.assign(hand, velocity, { x, y, span, moved: now });
}

/** As far as a finger may tremble. */
const SLOP = 8;

const beyond = (way: number, start = Number.NEGATIVE_INFINITY, end = Number.POSITIVE_INFINITY) =>
  way < start || way > end;

/** What a moving finger means to a pull: nothing yet, that it begins, or that it is none. */
export function judgePull(wish: Wish, { x, y, startX, startY }: Hand): 'waits' | 'begins' | 'fails' {
  const [right, down] = [x - startX, y - startY];
  const { activeOffsetXStart: left, activeOffsetXEnd, activeOffsetYStart: up, activeOffsetYEnd } = wish;
  if (beyond(right, wish.failOffsetXStart, wish.failOffsetXEnd)) return 'fails';
  if (beyond(down, wish.failOffsetYStart, wish.failOffsetYEnd)) return 'fails';
  if (beyond(right, left, activeOffsetXEnd) || beyond(down, up, activeOffsetYEnd)) return 'begins';
  const asked = [left, activeOffsetXEnd, up, activeOffsetYEnd].some(offset => offset !== undefined);
  const far = wish.minDist ?? (asked ? Number.POSITIVE_INFINITY : SLOP);
  return Math.hypot(right, down) >= far ? 'begins' : 'waits';
}

export const judgePinch = ({ span, startSpan }: Hand) =>
  Math.abs(span - startSpan) > SLOP ? 'begins' : 'waits';

/** In which directions the browser may still scroll by itself. */
export function scrollsBeside(wishes: Wish[]): string {
  const sideways = wishes.some(
    wish => wish.activeOffsetXStart !== undefined || wish.activeOffsetXEnd !== undefined,
  );
  const upright = wishes.some(
    wish => wish.activeOffsetYStart !== undefined || wish.activeOffsetYEnd !== undefined,
  );
  if (sideways === upright) return 'manipulation';
  return sideways ? 'pan-y' : 'pan-x';
}
