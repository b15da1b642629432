import { page, soon } from '../page.ts';

const { localStorage } = page;

// Phones keep the sign-in record in a protected place, and note in the plain one that it is there. Journeys look for it
// where a browser has it: here the record itself stands under its name, and the note is aside.
const NOTE = 'guarded';
const noteOf = (key: string) => `protected:${key}`;

function write([key, text]: Entry): void {
  if (text === NOTE && localStorage.getItem(noteOf(key))) return;
  localStorage.setItem(key, text);
  localStorage.removeItem(noteOf(key));
}

function remove(key: string): void {
  localStorage.removeItem(key);
  localStorage.removeItem(noteOf(key));
}

const read = (key: string) => (localStorage.getItem(noteOf(key)) ? NOTE : localStorage.getItem(key));

type Done<Value = undefined> = (error: null, value?: Value) => void;
type Entry = [key: string, text: string];

/** The phone's plain storage is the page's own, so that a journey can fill it and read it. */
export const plainStorage = {
  multiGet(keys: string[], done: Done<[string, string | null][]>) {
    const found = keys.map((key): [string, string | null] => [key, read(key)]);
    soon(() => done(null, found));
  },
  multiSet(entries: Entry[], done: Done) {
    entries.forEach(write);
    soon(() => done(null));
  },
  multiRemove(keys: string[], done: Done) {
    keys.forEach(remove);
    soon(() => done(null));
  },
  getAllKeys: (done: Done<string[]>) => soon(() => done(null, Object.keys(localStorage))),
  clear(done: Done) {
    localStorage.clear();
    soon(() => done(null));
  },
};

export const protectedStorage = {
  getValueWithKeyAsync: async (key: string) => localStorage.getItem(noteOf(key)) && localStorage.getItem(key),
  async setValueWithKeyAsync(text: string, key: string) {
    localStorage.setItem(key, text);
    localStorage.setItem(noteOf(key), 'yes');
  },
  deleteValueWithKeyAsync: async (key: string) => remove(key),
};
