/** What a phone keeps behind an object of the app, which itself is empty. */
const states = new WeakMap<object, unknown>();

export const keepBehind = <Thing extends object>(thing: Thing, state: unknown): Thing => {
  states.set(thing, state);
  return thing;
};

export const behind = <State>(thing: unknown) =>
  (typeof thing === 'object' || typeof thing === 'function') && thing !== null
    ? (states.get(thing) as State | undefined)
    : undefined;

/** The phone's own functions, which can be called from either machine. */
export const nativeFunctions = new WeakSet<object>();
