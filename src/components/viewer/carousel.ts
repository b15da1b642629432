interface Turn {
  current: number;
  count: number;
  forward: boolean;
  loop: boolean;
}

/** The page that follows by itself; at an end without `loop` the same one. */
export function followingPage({ current, count, forward, loop }: Turn): number {
  const next = current + (forward ? 1 : -1);
  if (next >= count) return loop ? 0 : count - 1;
  if (next < 0) return loop ? count - 1 : 0;
  return next;
}

interface Neighbour {
  page: number;
  current: number;
  count: number;
  /** How many pages on each side are near. */
  reach: number;
  loop: boolean;
}

export function isNear({ page, current, count, reach, loop }: Neighbour): boolean {
  const distance = Math.abs(page - current);
  return distance <= reach || (loop && count - distance <= reach);
}
