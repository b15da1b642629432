import { useCallback, useRef, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { appointmentStoreKey } from '../shared/contract';
import { appointmentLoadErrorMessage } from '../shared/gate';
import type { AppointmentClientContext, HourPackage } from '../shared/records';
import { appointmentService } from '../shared/service';
import { listResultItems, normalizeAppointmentClientContext, responseOk } from '../shared/texts';
import { toasts } from '../shared/toasts';
import type { BookingFilter } from './bookingFilters';
import { type Owner, useBookingList } from './useBookingList';

interface Member {
  context?: AppointmentClientContext | null;
  packages: HourPackage[];
  packagesFailed: boolean;
  loading: boolean;
  /** It is not known which store is meant, as the question failed. */
  storeFailed: boolean;
}

const ownerIn = (context: AppointmentClientContext | null, storeId: string): Owner => ({
  storeId: appointmentStoreKey(context?.currentStore) || appointmentStoreKey(context?.stores[0]) || storeId,
  userId: context?.currentMember?.userId,
});

/** The member at the store, their class hours and their bookings. */
export function useMyBookings(routeStoreId: string, initialFilter: BookingFilter) {
  const latest = useLatestLoad();
  const { load: loadList, ...list } = useBookingList(initialFilter);
  const [member, setMember] = useState<Member>({
    packages: [],
    packagesFailed: false,
    loading: true,
    storeFailed: false,
  });
  const [owner, setOwner] = useState<Owner>({ storeId: routeStoreId });
  const known = useRef(owner);
  const loadedOnce = useRef(false);

  const refresh = useCallback(async () => {
    const signal = latest.start();
    const change = (part: Partial<Member>) => setMember(held => ({ ...held, ...part }));
    if (!loadedOnce.current) change({ loading: true });
    const reply = await appointmentService
      .context({ storeId: routeStoreId }, { signal })
      .catch(() => ({ code: undefined, result: null }));
    if (signal.aborted) return;
    const found = responseOk(reply.code);
    if (found) {
      const context = normalizeAppointmentClientContext(reply.result);
      known.current = ownerIn(context, routeStoreId);
      setOwner(known.current);
      change({ context });
    }
    const { storeId, userId } = known.current;
    if (storeId) {
      const [packages] = await Promise.all([
        appointmentService
          .hourPackages({ storeId, _limit: 50, ...(userId && { userId }) }, { signal })
          .catch(() => ({ code: undefined, result: null })),
        loadList(known.current, { quiet: true }),
      ]);
      if (signal.aborted) return;
      const packagesFailed = !responseOk(packages.code);
      if (packagesFailed) toasts.info(appointmentLoadErrorMessage());
      change(
        packagesFailed ? { packagesFailed } : { packagesFailed, packages: listResultItems(packages.result) },
      );
    }
    loadedOnce.current = true;
    change({ loading: false, storeFailed: !storeId && !found });
  }, [latest, loadList, routeStoreId]);

  const reloadList = useCallback(() => loadList(known.current), [loadList]);
  const { more, running, page } = list;
  const loadMore = () => {
    if (more && !running && !member.loading) void loadList(known.current, { page: page + 1 });
  };
  return { ...member, ...list, ...owner, refresh, reloadList, loadMore };
}
