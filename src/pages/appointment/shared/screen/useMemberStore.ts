import { useCallback, useRef, useState } from 'react';
import { appointmentStoreKey, storeTimeZone } from '../api/contract';
import type { AppointmentClientContext, Id } from '../api/records';
import { normalizeAppointmentClientContext, responseOk } from '../api/replies';
import { appointmentService } from '../api/service';

/** Whose records are asked for, and at which store. */
export interface Owner {
  storeId: string;
  userId?: Id;
}

export const ownerQuery = ({ storeId, userId }: Owner) => ({ storeId, ...(userId && { userId }) });

interface Known {
  context?: AppointmentClientContext | null;
  owner: Owner;
  /** The last question failed; what an earlier one told still stands. */
  failed: boolean;
}

/** The signed-in member as the store knows them, and the store itself where the route names none. */
export function useMemberStore(routeStoreId: string) {
  const [known, setKnown] = useState<Known>({ owner: { storeId: routeStoreId }, failed: false });
  const latest = useRef(known.owner);

  /** Tells whose records to ask for. */
  const read = useCallback(
    async (signal: AbortSignal): Promise<Owner> => {
      const reply = await appointmentService
        .context({ storeId: routeStoreId }, { signal })
        .catch(() => undefined);
      if (signal.aborted) return latest.current;
      if (reply && responseOk(reply.code)) {
        const context = normalizeAppointmentClientContext(reply.result);
        const storeId = [context?.currentStore, context?.stores[0]].map(appointmentStoreKey).find(Boolean);
        latest.current = { storeId: storeId ?? routeStoreId, userId: context?.currentMember?.userId };
        setKnown({ context, owner: latest.current, failed: false });
      } else {
        setKnown(held => ({ ...held, failed: true }));
      }
      return latest.current;
    },
    [routeStoreId],
  );
  const { context, owner } = known;
  const timeZone = storeTimeZone([context?.currentStore, ...(context?.stores ?? [])], owner.storeId);
  return { ...known, timeZone, read };
}
