import { useCallback, useRef, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { readHourPackages } from '../shared/api/readHourPackages';
import type { AppointmentBooking, HourPackage } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';
import { useMemberStore } from '../shared/screen/useMemberStore';
import { usePagedRows } from '../shared/screen/usePagedRows';
import { type BookingFilter, bookingFilterQuery } from './bookingFilters';

interface Hours {
  packages: HourPackage[];
  packagesFailed: boolean;
  loading: boolean;
}

/** The member at the store, their class hours and their bookings. */
export function useMyBookings(routeStoreId: string, initialFilter: BookingFilter) {
  const latest = useLatestLoad();
  const { context, owner, failed: storeFailed, read: readStore } = useMemberStore(routeStoreId);
  const { load: loadList, ...list } = usePagedRows<AppointmentBooking, BookingFilter>({
    initialFilter,
    pageSize: 10,
    ask: appointmentService.myBookings,
    query: bookingFilterQuery,
  });
  const [hours, setHours] = useState<Hours>({ packages: [], packagesFailed: false, loading: true });
  const loadedOnce = useRef(false);

  const refresh = useCallback(async () => {
    const signal = latest.start();
    if (!loadedOnce.current) setHours(held => ({ ...held, loading: true }));
    const found = await readStore(signal);
    if (signal.aborted) return;
    const [packages] = found.storeId
      ? await Promise.all([readHourPackages(found, signal), loadList(found, { quiet: true })])
      : [[]];
    if (signal.aborted) return;
    loadedOnce.current = true;
    setHours(held => ({
      packages: packages ?? held.packages,
      packagesFailed: !packages,
      loading: false,
    }));
  }, [latest, readStore, loadList]);

  const reloadList = () => loadList(owner);
  const { more, running, page } = list;
  const loadMore = () => {
    if (more && !running && !hours.loading) void loadList(owner, { page: page + 1 });
  };
  return {
    ...hours,
    ...list,
    context,
    storeId: owner.storeId,
    storeFailed,
    refresh,
    reloadList,
    loadMore,
  };
}
