/*
 * Joins two reads for the bookings screen: the member's hours at a store and the paged list of
 * bookings. The read of the hours is given a callback that loads the list quietly for the owner it
 * is passed, so refresh covers both, while reloadList asks for the list alone.
 */
import type { AppointmentBooking } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';
import { type MemberHours, readMemberHours } from '../shared/screen/memberRecords';
import { usePagedRows } from '../shared/screen/usePagedRows';
import { useRecord } from '../shared/screen/useRecord';
import { type BookingFilter, bookingFilterQuery } from './bookingFilters';

/** The member at the store, their class hours and their bookings. */
export function useMyBookings(routeStoreId: string, loggedIn: boolean, initialFilter: BookingFilter) {
  const { load: loadList, ...list } = usePagedRows<AppointmentBooking, BookingFilter>({
    initialFilter,
    pageSize: 10,
    ask: appointmentService.myBookings,
    query: bookingFilterQuery,
  });
  const { value: hours, reload: refresh } = useRecord<MemberHours>(
    (signal, _show, last) =>
      readMemberHours(routeStoreId, signal, last, owner => loadList(owner, { quiet: true })),
    { wait: !loggedIn },
  );

  // Until the hours are read there is only the store id of the route and no user id; loadMore
  // therefore waits for hours, so that later pages are asked for the owner that was read.
  const owner = hours?.store.owner ?? { storeId: routeStoreId };
  const reloadList = () => loadList(owner);
  const loadMore = () => {
    if (list.more && !list.running && hours) void loadList(owner, { page: list.page + 1 });
  };
  return { ...list, hours, storeId: owner.storeId, refresh, reloadList, loadMore };
}
