/** Runs `fn` once a burst of calls has been over for `wait` milliseconds, with the last call's arguments. */
export function debounce<This, Args extends unknown[]>(
  fn: (this: This, ...args: Args) => void,
  wait: number,
) {
  let pending: ReturnType<typeof setTimeout> | undefined;
  return function (this: This, ...args: Args): void {
    clearTimeout(pending);
    pending = setTimeout(() => fn.apply(this, args), wait);
  };
}
