import { isRecord } from './isRecord';
import { storage } from './storage';

const running = new Map<string, Promise<unknown>>();

/** What a full phone did not take, by its key: it lasts as long as the app runs. */
const unsaved = new Map<string, unknown>();

/** The stored value; null when there is none or its text can't be read. */
export async function readStored(key: string): Promise<unknown> {
  if (unsaved.has(key)) return unsaved.get(key);
  const text = await storage.get(key);
  try {
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
}

/** Removes a value, also one that a full phone did not take. */
export function removeStored(key: string): Promise<void> {
  unsaved.delete(key);
  return storage.remove(key);
}

/** A stored list without what is no record, for another version or a fault may have written it; null for no list. */
export const recordsIn = <Item>(stored: unknown): Item[] | null =>
  Array.isArray(stored) ? (stored.filter(isRecord) as Item[]) : null;

/**
 * Reads a stored value, changes it and writes it back; a change that gives undefined leaves it as it is. Changes of
 * one key run in turn, so that none is lost.
 */
export function changeStored<Value>(key: string, change: (stored: unknown) => Value): Promise<Value> {
  const run = async () => {
    const value = change(await readStored(key));
    if (value === undefined) return value;
    await storage.set(key, value).then(
      () => unsaved.delete(key),
      () => unsaved.set(key, value),
    );
    return value;
  };
  const done = (running.get(key) ?? Promise.resolve()).then(run, run);
  running.set(key, done);
  return done;
}
