/*
 * Loads the purchased items and stores them as flat string keys of kind and id. The effect asks
 * the service, puts the keys on success and hands the whole reply to its callback.
 */
import { type ContentRelation, virtualOrderService } from '@/services/virtualOrder';
import { createModel, createSlice } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';

/** Kind and id of a purchased item, as "1_12" for lesson 12. */
export type PurchasedKey = `${number}_${number}`;

export const purchasedKey = ({ relation_type, relation_id }: ContentRelation): PurchasedKey =>
  `${relation_type}_${relation_id}`;

const slice = createSlice('virtualOrder', { purchased: [] as PurchasedKey[] });

export const virtualOrder = createModel(slice, {
  async purchased(
    { callback }: EffectAction<unknown, ApiResponse<{ list?: ContentRelation[] }>>,
    { put }: EffectOps<typeof slice>,
  ): Promise<void> {
    const reply = await virtualOrderService.purchased();
    if (succeeded(reply)) {
      const list = reply.result?.list;
      put({ type: '_purchased', payload: listOf(list).map(purchasedKey) });
    }
    // A reply that did not succeed is passed on too; a request that throws never gets here.
    callback?.(reply);
  },
});
