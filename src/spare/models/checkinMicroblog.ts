/*
 * Keeps the notes written for check-ins, on the note state shared with other models. Most requests
 * are plain effects; add bypasses the store, and the two change effects choose between a pair of
 * opposite actions and pass the work on.
 */
import { noteState, PLAIN_NOTE_EFFECTS } from '@/models/shared/noteState';
import { checkinMicroblogService, type NoteAddRequest } from '@/services/notes';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import type { ApiResponse } from '@/utils/apiResponse';

type Marked<Flag extends string> = EffectAction<
  { id: number | string } & { [F in Flag]?: unknown },
  ApiResponse
>;

export const checkinMicroblog = createModel(createSlice('checkinMicroblog', noteState()), {
  ...plainEffects(checkinMicroblogService, ...PLAIN_NOTE_EFFECTS),

  // The reply goes to the callback alone; no field of the slice is written.
  async add({ payload, callback }: EffectAction<NoteAddRequest, ApiResponse>): Promise<void> {
    const reply = await checkinMicroblogService.add(payload);
    callback?.(reply);
  },

  // The flag is the state before the tap: 1 leads to cancelFavorit, 0 or a missing flag to
  // favorit.
  async changeFavoritState(
    { payload: { id, is_favorit }, callback }: Marked<'is_favorit'>,
    { put }: EffectOps,
  ): Promise<void> {
    const type = is_favorit ? 'checkinMicroblog/cancelFavorit' : 'checkinMicroblog/favorit';
    // The callback travels with the action, so it is left to the effect named by type to answer
    // it.
    put({ type, payload: { id }, callback });
  },

  async changeCollectState(
    { payload: { id, is_collect }, callback }: Marked<'is_collect'>,
    { put }: EffectOps,
  ): Promise<void> {
    const type = is_collect ? 'checkinMicroblog/cancelCollect' : 'checkinMicroblog/collect';
    put({ type, payload: { id }, callback });
  },
});
