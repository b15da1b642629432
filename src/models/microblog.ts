/*
 * Keeps notes in the store and lets a member like or collect them. Both marks share one routine
 * that changes the cached note first, so the screen can respond at once, and then asks the server;
 * a refusal writes the old values back. The other requests are plain effects, apart from adding a
 * note.
 */
import { type MicroblogNote, microblogService, type NoteAddRequest } from '@/services/notes';
import { emptyInfo, emptyReply } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, NO_REPLY, succeeded } from '@/utils/apiResponse';
import { readNotes } from './shared/noteCache';
import { noteState, PLAIN_NOTE_EFFECTS } from './shared/noteState';

const slice = createSlice('microblog', {
  ...noteState(),
  share: emptyReply(),
  surplusNum: emptyInfo(),
});

type Ops = EffectOps<typeof slice>;

/**
 * Names the note's fields for a mark and the service methods that set and unset it. With an
 * underscore in front, the method names are also the actions that store the reply.
 */
const LIKE = { flag: 'is_favorit', count: 'favorit_number', set: 'favorit', unset: 'cancelFavorit' } as const;
const COLLECT = {
  flag: 'is_collect',
  count: 'collect_number',
  set: 'collect',
  unset: 'cancelCollect',
} as const;

type MarkFields = 'is_favorit' | 'favorit_number' | 'is_collect' | 'collect_number';

interface ToggleAction
  extends EffectAction<{ id?: number | string } & Partial<Pick<MicroblogNote, MarkFields>>, ApiResponse> {
  /** Called after each change of the cached note. */
  cacheSuccess?: () => void;
}

/** Turns a mark round in the cached note at once, then on the server, and back when the server refuses. */
const toggle =
  ({ flag, count, set, unset }: typeof LIKE | typeof COLLECT) =>
  async ({ payload, callback, cacheSuccess }: ToggleAction, { put }: Ops): Promise<void> => {
    const { id } = payload;
    // A missing id, 0 or an empty text ends here, before the cache or the server is touched.
    if (!id) return callback?.({ code: NO_REPLY, msg: '参数错误', result: null });
    // Fields in the payload win over the cached note, so a note that is not cached can be toggled
    // from what the caller shows.
    const shown = { ...(await readNotes())[id], ...payload };
    const marked = shown[flag] ? 1 : 0;
    const counted = Number(shown[count]);
    // A missing or unreadable count is taken as 0.
    const number = Number.isFinite(counted) ? counted : 0;

    const write = async (mark: number, total: number) => {
      await put.resolve({ type: 'microblogStorage/edit', payload: { id, [flag]: mark, [count]: total } });
      cacheSuccess?.();
    };
    // A marked note with count 5 becomes unmarked with 4, an unmarked one marked with 6. The lower
    // bound keeps a marked note with count 0 from going to -1.
    await write(1 - marked, Math.max(0, marked ? number - 1 : number + 1));
    const call = marked ? unset : set;
    const reply = await microblogService[call]({ id });
    put({ type: `_${call}`, payload: reply });
    // Writes back the mark and count read at the start, such as 1 and 5, which also calls
    // cacheSuccess a second time.
    if (!succeeded(reply)) await write(marked, number);
    callback?.(reply);
  };

export const microblog = createModel(slice, {
  ...plainEffects(microblogService, ...PLAIN_NOTE_EFFECTS, 'share', 'surplusNum'),

  // Stores nothing: the reply goes to the callback alone.
  async add({ payload, callback }: EffectAction<NoteAddRequest, ApiResponse>): Promise<void> {
    const reply = await microblogService.add(payload);
    callback?.(reply);
  },

  changeFavoritState: toggle(LIKE),
  changeCollectState: toggle(COLLECT),
});
