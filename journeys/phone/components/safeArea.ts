import { insets } from '../device.ts';
import { soon } from '../page.ts';
import { send } from '../tree/events.ts';
import { windowSize } from '../tree/layout.ts';
import type { Kind } from '../tree/view.ts';

export const safeAreaProvider: Kind = {
  place(view) {
    const frame = { x: 0, y: 0, ...windowSize() };
    soon(() => send(view.node, 'topInsetsChange', { insets, frame }));
  },
};

const EDGES = { left: 0, top: 1, right: 2, bottom: 3 } as const;

/** Keeps what is in it clear of the system's bars. */
export const safeArea: Kind = {
  update(view, props) {
    for (const [name, edge] of Object.entries(EDGES) as [keyof typeof EDGES, 0 | 1 | 2 | 3][]) {
      const mode = props.edges ? props.edges[name] : 'additive';
      if (!mode || mode === 'off') continue;
      const set = props.mode === 'margin' ? 'Margin' : 'Padding';
      const before = view.box[`get${set}`](edge).value || 0;
      const value = mode === 'maximum' ? Math.max(before, insets[name]) : before + insets[name];
      view.box[`set${set}`](edge, value);
    }
  },
};
