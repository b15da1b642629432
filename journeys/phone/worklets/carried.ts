import { behind, keepBehind } from '../nativeState.ts';

/** One of the two JavaScript machines of a phone: the app's, and that of its animations. */
export interface Machine {
  kind: 1 | 2;
  global: typeof globalThis;
}

export type Work = (...args: unknown[]) => unknown;

/** Calls a function that the app has left on a machine. */
export const ask = (at: Machine, name: string, ...args: unknown[]) =>
  (Reflect.get(at.global, name) as Work)(...args);

/** A value on its way between the machines: each makes its own of it. */
export interface Carried {
  arrive(at: Machine): unknown;
}

export const carry = (arrive: Carried['arrive']) => keepBehind({ __serializableRef: true }, { arrive });

/** As `carry`, but a machine makes the value once. */
export function carryOnce(arrive: Carried['arrive']) {
  const made = new Map<Machine, unknown>();
  return carry(at => {
    if (!made.has(at)) made.set(at, arrive(at));
    return made.get(at);
  });
}

export function arrive(value: unknown, at: Machine): unknown {
  if (value === undefined) return undefined;
  const carried = behind<Carried>(value);
  if (!carried?.arrive) throw new Error(`nothing is carried by ${String(value)}`);
  return carried.arrive(at);
}

/** Fills an object of the machine's own with what has arrived. */
export function arriveAll(values: Record<string, unknown>, at: Machine): Record<string, unknown> {
  const object = new at.global.Object() as Record<string, unknown>;
  for (const name of Object.keys(values)) object[name] = arrive(values[name], at);
  return object;
}

export const arriveList = (values: unknown[], at: Machine): unknown[] =>
  at.global.Array.from(values, value => arrive(value, at));
