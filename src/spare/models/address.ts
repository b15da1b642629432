/*
 * Keeps the user's addresses and the replies to changes of them, with one effect for each field of
 * the slice. Most effects are the plain ones; getDefault and selfPickUp are wrapped so that a
 * throw still ends in an answer to the callback.
 */
import { type AddressRecord, addressService } from '@/services/address';
import { emptyInfo, emptyList, emptyReply, type Held } from '@/store/held';
import { createModel, createSlice, plainEffect, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import type { ApiResponse } from '@/utils/apiResponse';

const slice = createSlice('address', {
  list: emptyList<AddressRecord>(),
  info: emptyInfo<AddressRecord>(),
  add: emptyReply(),
  edit: emptyReply(),
  del: emptyReply(),
  types: emptyList<unknown>(),
  getDefault: emptyInfo<Partial<AddressRecord>>(),
  setDefault: emptyReply(),
  selfPickUp: emptyInfo<{ info: Partial<AddressRecord> }>(),
});

/** The usual effect; when a step of it throws, the callback is told of no address. */
function addressEffect<Result>(
  service: () => Promise<ApiResponse<Result>>,
  key: 'getDefault' | 'selfPickUp',
) {
  // Built once for each key, so every dispatch shares the same inner effect.
  const run = plainEffect(service, key);
  return async (
    action: EffectAction<undefined, Held<Result, { info: { id: number } }>>,
    ops: EffectOps,
  ): Promise<void> => {
    try {
      await run(action, ops);
    } catch {
      // A callback that threw inside run is called a second time here, so it must cope with id 0.
      // Nothing is put into the store.
      action.callback?.({ result: { info: { id: 0 } } });
    }
  };
}

export const address = createModel(slice, {
  ...plainEffects(addressService, 'list', 'info', 'add', 'edit', 'del', 'types', 'setDefault'),
  getDefault: addressEffect(addressService.getDefault, 'getDefault'),
  selfPickUp: addressEffect(addressService.selfPickUp, 'selfPickUp'),
});
