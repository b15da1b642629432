import { deviceEvent } from '@/platform/deviceEvents';
import type { MicroblogNote } from '@/services/notes';
import { changeStored, readStored } from '@/utils/changeStored';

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

const asCache = (stored: unknown): NoteCache =>
  typeof stored === 'object' && stored !== null && !Array.isArray(stored) ? { ...(stored as NoteCache) } : {};

export const readNotes = async (): Promise<NoteCache> => asCache(await readStored(KEY));

/** Answers the cache after the change; a change that gives nothing leaves it as it is. */
export const changeNotes = (change: (notes: NoteCache) => NoteCache | undefined) =>
  changeStored(KEY, stored => change(asCache(stored)));
