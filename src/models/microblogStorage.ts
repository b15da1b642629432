/*
 * Lets the rest of the app read and change the stored notes by dispatching effects. Each change is
 * awaited first, then told through `noteEvents`, then called back, so listeners and callers that
 * read the cache find it changed. No effect here puts anything into the slice, so its fields keep
 * their first values.
 */
import type { MicroblogNote } from '@/services/notes';
import { createModel, createSlice, forEveryone } from '@/store/model';
import type { EffectAction } from '@/store/types';
import { addNotes, changeNotes, type NoteCache, noteEvents, readNotes } from './shared/noteCache';

type NoteId = number | string;
type NoteChange = Partial<Omit<MicroblogNote, 'id'>> & { id?: NoteId };

const slice = forEveryone(
  createSlice('microblogStorage', {
    list: {},
    get: null,
    byIds: [],
    del: null,
    add: null,
    edit: null,
  }),
);

/** The phone's copy of the community's notes. It lives in the device's store, not in this slice. */
export const microblogStorage = createModel(slice, {
  async get({
    payload,
    callback,
  }: EffectAction<{ id?: NoteId } | undefined, NoteCache | MicroblogNote | null>): Promise<void> {
    const notes = await readNotes();
    // No id, or the id 0, asks for the whole cache; an unknown id gives null.
    callback?.(payload?.id ? (notes[payload.id] ?? null) : notes);
  },

  async byIds({ payload, callback }: EffectAction<NoteId[], MicroblogNote[]>): Promise<void> {
    const notes = await readNotes();
    // Keeps the order asked for and skips ids without a note: [4, 9, '3'] gives notes 4 and 3.
    callback?.(payload.flatMap(id => notes[id] ?? []));
  },

  async add({ payload, callback }: EffectAction<MicroblogNote[], NoteCache>): Promise<void> {
    const notes = await addNotes(payload);
    noteEvents.add.emit(payload);
    callback?.(notes);
  },

  async edit({ payload, callback }: EffectAction<NoteChange | undefined, void>): Promise<void> {
    const id = String(payload?.id);
    const changed = await changeNotes(notes => {
      const note = notes[id];
      // Undefined for an unknown note leaves the cache as it is. The id comes last, so a text id
      // in the payload cannot replace the stored one.
      return note && { ...notes, [id]: { ...note, ...payload, id: note.id } };
    });
    if (!changed) return;
    noteEvents.edit.emit({ ids: [id] });
    callback?.();
  },

  async del({ payload, callback }: EffectAction<{ ids: NoteId[] }, void>): Promise<void> {
    // The cache's keys are texts, which `includes` would never find among numbers.
    const gone = payload.ids.map(String);
    await changeNotes(notes =>
      Object.fromEntries(Object.entries(notes).filter(([id]) => !gone.includes(id))),
    );
    noteEvents.del.emit({ ids: payload.ids });
    callback?.();
  },
});
