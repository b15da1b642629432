/*
 * Deletes an address by id, and gives removeOnce a second function that reads the member's list
 * and tells whether that id is still in it.
 */
import { addressService } from '@/services/address';
import { mapResult } from '@/utils/apiResponse';
import { removeOnce } from '@/utils/once';

export const removeAddress = (id: number) =>
  removeOnce(
    () => addressService.del({ id }),
    async () =>
      mapResult(await addressService.list({ page: 1, rows: 100 }), ({ list }) =>
        list.some(address => address.id === id),
      ),
  );
