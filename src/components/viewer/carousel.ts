interface Place {
  current: number;
  count: number;
  loop: boolean;
}

/** The page that follows by itself; at the end without `loop` the same one. */
export function followingPage({ current, count, loop }: Place): number {
  if (current + 1 < count) return current + 1;
  return loop ? 0 : count - 1;
}

/** Whether a page is the current one or beside it. */
export function isNear({ page, current, count, loop }: Place & { page: number }): boolean {
  const distance = Math.abs(page - current);
  return distance <= 1 || (loop && count - distance <= 1);
}
