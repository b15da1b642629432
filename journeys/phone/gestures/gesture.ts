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
  maxDist?: number;
  maxDuration?: number;
  maxDurationMs?: number;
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

/** One finger's way over the screen. */
export interface Finger {
  startX: number;
  startY: number;
  x: number;
  y: number;
  velocityX: number;
  velocityY: number;
  began: number;
  moved: number;
}

/** As far as a finger may tremble. */
const SLOP = 8;

const beyond = (way: number, start = Number.NEGATIVE_INFINITY, end = Number.POSITIVE_INFINITY) =>
  way < start || way > end;

/** What a moving finger means to a pull: nothing yet, that it begins, or that it is none. */
export function judgePull(wish: Wish, { x, y, startX, startY }: Finger): 'waits' | 'begins' | 'fails' {
  const [right, down] = [x - startX, y - startY];
  const { activeOffsetXStart: left, activeOffsetXEnd, activeOffsetYStart: up, activeOffsetYEnd } = wish;
  if (beyond(right, wish.failOffsetXStart, wish.failOffsetXEnd)) return 'fails';
  if (beyond(down, wish.failOffsetYStart, wish.failOffsetYEnd)) return 'fails';
  if (beyond(right, left, activeOffsetXEnd) || beyond(down, up, activeOffsetYEnd)) return 'begins';
  const asked = [left, activeOffsetXEnd, up, activeOffsetYEnd].some(offset => offset !== undefined);
  const far = wish.minDist ?? (asked ? Number.POSITIVE_INFINITY : SLOP);
  return Math.hypot(right, down) >= far ? 'begins' : 'waits';
}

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
