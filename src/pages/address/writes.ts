/*
 * Changes, promotes and removes addresses, pairing each write with a read that can tell how things
 * stand afterwards. An edit and a new default are checked against the one address, a removal
 * against the list.
 */
import { type AddressForm, type AddressRecord, addressService } from '@/services/address';
import { mapResult } from '@/utils/apiResponse';
import { changeOnce, removeOnce } from '@/utils/once';
import { isSaved } from './draft';

/** Reads whether an address is as it should be, where the answer to a write got lost. */
const whether = (id: number, stands: (held: AddressRecord) => boolean) => async () =>
  mapResult(await addressService.info({ id }), stands);

/**
 * isSaved passes over empty and zero values in the form, so is_default is compared on its own.
 * With 0 sent and 1 still held, isSaved alone would call the edit done.
 */
export const changeAddress = (id: number, form: AddressForm) =>
  changeOnce()<unknown>(
    () => addressService.edit({ id, ...form }),
    whether(id, held => isSaved(form, held) && held.is_default === form.is_default),
  );

export const makeDefault = (id: number) =>
  changeOnce()<unknown>(
    () => addressService.setDefault({ id }),
    whether(id, held => held.is_default === 1),
  );

/**
 * The read answers the other way round from those above: true means that the address is still
 * there, not that the write took hold.
 */
export const removeAddress = (id: number) =>
  removeOnce(
    () => addressService.del({ id }),
    async () =>
      mapResult(await addressService.list({ page: 1, rows: 100 }), ({ list }) =>
        list.some(address => address.id === id),
      ),
  );
