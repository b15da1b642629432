import { send } from '../tree/events.ts';
import { windowSize } from '../tree/layout.ts';
import type { Kind } from '../tree/view.ts';

/** A window of its own over the app. */
export const modal: Kind = {
  covers: true,
  update(view) {
    const { width, height } = windowSize();
    view.box.setWidth(width);
    view.box.setHeight(height);
    view.looks += ';z-index:1000000';
    view.element.setAttribute('role', 'dialog');
    view.element.setAttribute('aria-modal', 'true');
  },
  appear: view => send(view.node, 'topShow'),
};
