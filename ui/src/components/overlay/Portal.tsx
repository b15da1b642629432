import { Fragment, type ReactNode, useId, useLayoutEffect, useSyncExternalStore } from 'react';

type Contents = ReadonlyMap<string, ReactNode>;

const placed = new Map<string, Contents>();
const hosts = new Set<() => void>();
const DEFAULT = 'default';

function change(host: string, alter: (contents: Map<string, ReactNode>) => void) {
  const contents = new Map(placed.get(host));
  alter(contents);
  placed.set(host, contents);
  for (const draw of hosts) draw();
}

function subscribe(draw: () => void) {
  hosts.add(draw);
  return () => void hosts.delete(draw);
}

/** Draws what the portals of its name hold. */
export function PortalHost({ name = DEFAULT }: { name?: string }) {
  const contents = useSyncExternalStore(subscribe, () => placed.get(name));
  return [...(contents ?? [])].map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}

/** Its children are drawn in the host of that name, wherever it stands. */
export function Portal({ hostName = DEFAULT, children }: { hostName?: string; children: ReactNode }) {
  const id = useId();
  // Before anything else happens: a text field waits for what its owner has made of it.
  useLayoutEffect(() => change(hostName, contents => contents.set(id, children)), [hostName, id, children]);
  useLayoutEffect(() => () => change(hostName, contents => contents.delete(id)), [hostName, id]);
  return null;
}
