/*
 * Builds one comment model for either kind of notes, so that both share the same fields and
 * effects and differ in namespace and service. Most effects call the service; the one that
 * switches a favorit only picks which of two others to start.
 */
import type { CommentFloor, CommentList, CommentService } from '@/services/noteComments';
import { emptyResult, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import type { ApiResponse } from '@/utils/apiResponse';

/** The model of the comments on one kind of notes. */
export function createCommentModel(
  namespace: 'microblogComment' | 'checkinMicroblogComment',
  service: CommentService,
) {
  const slice = createSlice(namespace, {
    list: { result: { list: [], total_number: 0 } } as Held<CommentList>,
    subList: { result: { list: [], total_number: 0 } } as Held<CommentFloor>,
    add: emptyResult(),
    del: emptyResult(),
    favorit: emptyResult(),
    cancelFavorit: emptyResult(),
    onChangeCommentFavoritState: emptyResult(),
  });
  return createModel(slice, {
    ...plainEffects(service, 'list', 'subList', 'add', 'del', 'favorit', 'cancelFavorit'),

    async onChangeCommentFavoritState(
      {
        payload: { id, is_favorit },
        callback,
      }: EffectAction<{ id: number; is_favorit?: unknown }, ApiResponse>,
      { put }: EffectOps,
    ): Promise<void> {
      // A set is_favorit means that the favorit is there, so 1 starts cancelFavorit, and 0 or a
      // missing value starts favorit.
      const type = is_favorit ? (`${namespace}/cancelFavorit` as const) : (`${namespace}/favorit` as const);
      // The callback travels along, since this effect has no reply of its own to give and does not
      // wait for the one it starts.
      put({ type, payload: { id }, callback });
    },
  });
}
