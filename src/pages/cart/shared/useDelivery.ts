import { useState } from 'react';
import { useLoad } from '@/components/useLoad';
import { type AddressRecord, addressService } from '@/services/address';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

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

/**
 * Where an order goes: at first to the member's default address, `null` when there is none. What needs no sending
 * is picked up.
 */
export function useDelivery(pickUp: boolean) {
  const [chosen, choose] = useState<number>();
  const load = useLoad<AddressRecord | null>(
    async (signal, _, last) => {
      if (pickUp) return addressIn(await addressService.selfPickUp({}, { signal }), result => result.info);
      const id = chosen ?? last?.id;
      const reply = id
        ? await addressService.info({ id }, { signal })
        : await addressService.getDefault({}, { signal });
      return addressIn<Partial<AddressRecord>>(reply, result => result);
    },
    { subject: pickUp, onReturn: true, quiet: true },
  );
  return { load, choose };
}
