/*
 * Keeps card data in the store. Most of its effects are plain ones drawn from the card service;
 * the list effect is written out because one reply fills two places, the list and the default
 * card.
 */
import { cardService, type HeldCard, type ShopCard } from '@/services/card';
import { emptyInfo, emptyList, emptyResult, type Held, type PagedList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

const slice = createSlice('card', {
  myCard: emptyList<HeldCard>() as Held<HeldCard | null, PagedList<HeldCard>>,
  myCardInfo: emptyInfo(),
  list: emptyList<ShopCard>(),
  info: emptyInfo(),
  default: { id: 0 } as Pick<ShopCard, 'id'> & Partial<ShopCard>,
  create: emptyResult(),
  orderInfo: emptyInfo(),
  highest: emptyInfo(),
});

export const card = createModel(slice, {
  ...plainEffects(cardService, 'myCardInfo', 'myCard', 'info', 'create', 'orderInfo', 'highest'),

  async list(
    { payload, callback }: EffectAction<object | undefined, ApiResponse<PagedList<ShopCard>>>,
    { put }: EffectOps<typeof slice>,
  ): Promise<void> {
    const reply = await cardService.list(payload);
    put({ type: '_list', payload: reply });
    // A failed reply or an empty list gives undefined here, so the default from an earlier load,
    // or the initial one with id 0, stays in place.
    const first = succeeded(reply) ? reply.result.list[0] : undefined;
    if (first) put({ type: '_default', payload: first });
    // The caller gets failures too, after the store has been updated.
    callback?.(reply);
  },
});
