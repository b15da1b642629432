/*
 * Loads the region tree into `list`, while `info` is served by the effects that `plainEffects`
 * builds from the service.
 */
import { areaService, type Region } from '@/services/area';
import { emptyInfo } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

const slice = forEveryone(createSlice('area', { list: [] as Region[], info: emptyInfo<unknown>() }));

export const area = createModel(slice, {
  ...plainEffects(areaService, 'info'),

  /** Stores the bare tree. One that is there outlives a failed reply. */
  async list(
    { callback }: EffectAction<undefined, ApiResponse<{ list: Region[] }>>,
    { put }: EffectOps<typeof slice>,
  ): Promise<void> {
    const reply = await areaService.list();
    // A success without a list empties the tree, and a failure leaves it as it was. The callback
    // gets the reply either way.
    if (succeeded(reply)) put({ type: '_list', payload: reply.result?.list ?? [] });
    callback?.(reply);
  },
});
