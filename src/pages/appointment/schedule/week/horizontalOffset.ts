/** What is left of the content within this many points of an edge counts as reached. */
const EDGE_THRESHOLD = 4;

export const LEFT_HINT = 1;
export const RIGHT_HINT = 2;

export interface ColumnRequest {
  index: number;
  /** From the start of one column to that of the next. */
  step: number;
  width: number;
}

export function clampOffset(offset: number, largest: number): number {
  'worklet';
  return Number.isFinite(offset) ? Math.min(Math.max(offset, 0), Math.max(largest, 0)) : 0;
}

/** The offset that brings a column to the middle, or as near as the content allows. */
export function columnOffset({ index, step, width }: ColumnRequest, view: number, content: number): number {
  'worklet';
  return clampOffset(Math.max(index, 0) * step - Math.max(0, (view - width) / 2), content - view);
}

/** Which edges have more content behind them. */
export function hintMask(offset: number, view: number, content: number): number {
  'worklet';
  if (content <= view + EDGE_THRESHOLD) return 0;
  const left = offset > EDGE_THRESHOLD ? LEFT_HINT : 0;
  const right = offset + view < content - EDGE_THRESHOLD ? RIGHT_HINT : 0;
  return left + right;
}
