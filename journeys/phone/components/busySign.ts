import type { Kind } from '../tree/view.ts';

/** The turning wheel. */
export const busySign: Kind = {
  update(view) {
    view.element.setAttribute('role', 'progressbar');
    view.element.setAttribute('data-busy', '');
  },
};
