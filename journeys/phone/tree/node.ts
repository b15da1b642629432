import { behind, keepBehind } from '../nativeState.ts';

// biome-ignore lint/suspicious/noExplicitAny: what the app sends is checked where it is used.
export type Props = Record<string, any>;

/** One version of a view, as React describes it. A change makes a new one; the tag stays. */
export interface Node {
  readonly tag: number;
  readonly name: string;
  readonly props: Props;
  /** React's own record of the view, which its events are sent to. */
  readonly handle: unknown;
  readonly children: Node[];
}

export const wrap = (node: Node) => keepBehind({}, node);
export const unwrap = (wrapper: unknown) => behind<Node>(wrapper) as Node;

export function withProps(node: Node, changes: Props): Node {
  const props = { ...node.props };
  for (const [name, value] of Object.entries(changes ?? {})) {
    if (value === null || value === undefined) delete props[name];
    else props[name] = value;
  }
  return { ...node, props };
}
