import { page } from '../page.ts';

/** Ends the journey, whatever the app makes of the error. */
export function stop(why: string): never {
  const error = new Error(`The stage stops: ${why}.`);
  page.reportError(error);
  throw error;
}

/** Silence would hide a fault. */
export const notPlayed = (what: string): never => stop(`it does not play ${what}`);

/** What engines and bundlers ask of any object. */
const OF_OBJECTS = /^(_|\$|then$|toJSON$|prototype$)/;

/** What a module has; to ask for anything else is an error. */
export function partOf(module: object, moduleName: string, name: string | symbol): unknown {
  if (name in module) return Reflect.get(module, name);
  return typeof name === 'symbol' || OF_OBJECTS.test(name) ? undefined : notPlayed(`${moduleName}.${name}`);
}

const each = <Value>(names: string, value: Value): Record<string, Value> =>
  Object.fromEntries(names.split(' ').map(name => [name, value]));

/** Methods that the stage has no use for. */
export const idle = (names: string) => each(names, () => undefined);

/** Settings of the system that are asked for one by one, none of which is on. */
export const off = (names: string) => each(names, (done: (on: boolean) => void) => done(false));

/** Constants that the app reads, and that this phone doesn't set. */
export const unset = (names: string) => each(names, undefined);
