export type Test = () => boolean;

let drops = 0;
let pending = 0;
let tail: Promise<unknown> = Promise.resolve();

/** Changes of the player's queue run one after another. */
export const changes = {
  isIdle: () => pending === 0,

  /** `current` tells whether the change still counts. */
  make(step: (current: Test) => Promise<void> | void): Promise<void> {
    const made = drops;
    const current = () => made === drops;
    pending++;
    const run = tail
      .then(() => (current() ? step(current) : undefined))
      .catch((error: unknown) => {
        if (current()) throw error;
      })
      .finally(() => pending--);
    tail = run.catch(() => undefined);
    return run;
  },

  /** What waits does nothing any more, and what runs ends quietly. */
  drop(): void {
    drops++;
  },
};
