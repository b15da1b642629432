import type { Node, Props } from './node.ts';

export const PRIORITY = { default: 1, discrete: 2, continuous: 3, idle: 4 };

const DISCRETE =
  /^top(Touch(Start|End|Cancel)|Click|Change|Focus|Blur|SubmitEditing|EndEditing|KeyPress|SelectionChange)$/;
const CONTINUOUS = /^top(TouchMove|Scroll|PageScroll)$/;

type React = (handle: unknown, name: string, event: Props) => void;
let react: React | undefined;
let priority = PRIORITY.default;

export const currentPriority = () => priority;
export const tellReact = (handler: React) => {
  react = handler;
};

/** Others who hear of every event, before React does. */
export const listeners: ((node: Node, name: string, event: Props) => void)[] = [];

/** Sends what has happened to a view. */
export function send(node: Node, name: string, event: Props = {}): void {
  const before = priority;
  priority = DISCRETE.test(name)
    ? PRIORITY.discrete
    : CONTINUOUS.test(name)
      ? PRIORITY.continuous
      : PRIORITY.default;
  try {
    const told = { target: node.tag, ...event };
    for (const listener of listeners) listener(node, name, told);
    react?.(node.handle, name, told);
  } finally {
    priority = before;
  }
}
