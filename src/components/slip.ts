import { useState } from 'react';

const QUICK = 400;

/** Tells the second of two quick taps, of which the member means only the first. */
export class Taps {
  private last = 0;

  /** Whether a tap now is such a slip; taps before `since` don't matter. */
  isSlip(since = 0): boolean {
    const passed = Date.now() - this.last;
    // The phone's clock may have been set back.
    return this.last >= since && passed >= 0 && passed < QUICK;
  }

  count(): void {
    this.last = Date.now();
  }
}

/** For a row that moves to what is chosen of it: a second quick tap would meet what has come under the finger. */
export function useFirstTap<Key>(onChoose: (key: Key) => void): (key: Key) => void {
  const [taps] = useState(() => new Taps());
  return key => {
    if (taps.isSlip()) return;
    taps.count();
    onChoose(key);
  };
}
