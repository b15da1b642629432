import { useState } from 'react';
import { useLoad } from '@/components/useLoad';
import { type AddressRecord, addressService } from '@/services/address';
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';

const isAddress = (found: Partial<AddressRecord> | null | undefined): found is AddressRecord =>
  Boolean(found?.id);

const addressIn = <Result>(
  reply: ApiResponse<Result>,
  read: (result: Result) => Partial<AddressRecord> | null | undefined,
): ApiResponse<AddressRecord | null> => {
  if (!succeeded(reply)) return { ...reply, result: null };
  const found = read(reply.result);
  return { ...reply, result: isAddress(found) ? found : null };
};

const GONE = 404;

/** The member's address of this id while they have it, else their default one, else any. */
async function read(
  id: number | undefined,
  signal: AbortSignal,
): Promise<ApiResponse<Partial<AddressRecord>>> {
  const first = id
    ? await addressService.info({ id }, { signal })
    : await addressService.getDefault({}, { signal });
  if (succeeded(first) ? isAddress(first.result) : !id) return first;
  const all = await addressService.list({ page: 1, rows: 100 }, { signal });
  if (!succeeded(all)) return first;
  const { list } = all.result;
  // It could not be read, but is still there.
  if (list.some(address => address.id === id)) return first;
  const found = list.find(address => address.is_default === 1) ?? list[0];
  return { ...all, result: found ?? {} };
}

/**
 * Where an order goes: at first to the member's default address, `null` when there is none. What needs no sending
 * is picked up.
 */
export function useDelivery(pickUp: boolean, wait: boolean) {
  const [chosen, choose] = useState<number>();
  const load = useLoad<AddressRecord | null>(
    async (signal, _, last) => {
      if (pickUp) return addressIn(await addressService.selfPickUp({}, { signal }), result => result.info);
      const found = addressIn(await read(chosen ?? last?.id, signal), result => result);
      if (!chosen || !succeeded(found) || found.result?.id === chosen) return found;
      // The next try shows another one, for the member to agree to.
      choose(undefined);
      return failure(GONE, '所选的地址已删除，请确认收货地址');
    },
    { subject: pickUp, wait, onReturn: true, quiet: true },
  );
  return { load, choose };
}
