import { deviceEvent } from '@/platform/deviceEvents';
import type { MicroblogNote } from '@/services/notes';
import { changeStored, readStored } from '@/utils/changeStored';
import { isRecord } from '@/utils/isRecord';

/** The notes that lists have loaded, by the text of their id. */
export type NoteCache = Record<string, MicroblogNote>;

type NoteId = number | string;

const KEY = 'microblog';

/** Each is told once the cache holds the change. */
export const noteEvents = {
  add: deviceEvent<MicroblogNote[]>('microblogStorage/add'),
  edit: deviceEvent<{ ids: string[] }>('microblogStorage/edit'),
  del: deviceEvent<{ ids: NoteId[] }>('microblogStorage/del'),
};

const asCache = (stored: unknown): NoteCache => (isRecord(stored) ? { ...(stored as NoteCache) } : {});

export const readNotes = async (): Promise<NoteCache> => asCache(await readStored(KEY));

/** Answers the cache after the change; a change that gives nothing leaves it as it is. */
export const changeNotes = <Changed extends NoteCache | undefined>(change: (notes: NoteCache) => Changed) =>
  changeStored(KEY, stored => change(asCache(stored)));

/** Android never reads back a text of more than 2 MB, and the cache is one text. A Chinese letter takes 3 bytes. */
const LETTERS = 600_000;
const LIMIT = 500;
const ofThisRun = new Set<string>();

/**
 * Adds the notes. Beyond the limit the oldest go that no list has loaded since the app's start, and of what is still too
 * long to be read back the oldest of all.
 */
export function addNotes(added: MicroblogNote[]) {
  for (const { id } of added) ofThisRun.add(String(id));
  return changeNotes(held => {
    const notes = { ...held, ...Object.fromEntries(added.map(note => [note.id, note])) };
    const ids = Object.keys(notes);
    const spare = ids.filter(id => !ofThisRun.has(id)).slice(0, Math.max(0, ids.length - LIMIT));
    for (const id of spare) delete notes[id];
    let letters = 0;
    for (const [id, note] of Object.entries(notes).reverse()) {
      letters += JSON.stringify(note).length;
      if (letters > LETTERS) delete notes[id];
    }
    return notes;
  });
}
