import { touchActionOf } from '../gestures/module.ts';
import { soon } from '../page.ts';
import type { Kind } from '../tree/view.ts';

/** Waits for a gesture on what is in it, and leaves the rest to the browser. */
export const gestureDetector: Kind = {
  update(view) {
    // The gestures themselves are only described after this.
    soon(() => view.element.setAttribute('data-scrolls', touchActionOf(view.node) ?? 'all'));
  },
};
