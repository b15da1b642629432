/*
 * Loads a member's bookings page by page and keeps them in one state object with the filter they
 * were asked with. choose only records a new filter, in a ref for requests and in state for the
 * screen; the caller must then run load to fetch its rows. A reply whose signal was aborted is
 * dropped before it touches the state.
 */
import { useCallback, useRef, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { appointmentLoadErrorMessage } from '../shared/gate';
import type { AppointmentBooking, Id } from '../shared/records';
import { appointmentService } from '../shared/service';
import { listResultItems, responseOk } from '../shared/texts';
import { toasts } from '../shared/toasts';
import { type BookingFilter, bookingFilterQuery } from './bookingFilters';

const PAGE_SIZE = 10;

interface Loaded {
  rows: AppointmentBooking[];
  page: number;
  /** The server has more than these. */
  more: boolean;
  /** The filter that the rows were asked with. */
  of?: BookingFilter;
  /** The last load of a first page failed. */
  failed: boolean;
  /** What the running request replaces or adds. */
  running?: 'list' | 'more';
}

export interface Owner {
  storeId: string;
  userId?: Id;
}

interface Request {
  page?: number;
  /** Keeps the rows in view until the new ones are there. */
  quiet?: boolean;
}

/** The member's bookings of one filter, page by page. */
export function useBookingList(initialFilter: BookingFilter) {
  const latest = useLatestLoad();
  // load reads the filter from this ref, so it sees a choice made just before in the same tick and
  // need not be rebuilt when the filter changes.
  const chosen = useRef(initialFilter);
  const [filter, setFilter] = useState(initialFilter);
  const [loaded, setLoaded] = useState<Loaded>({ rows: [], page: 1, more: false, failed: false });

  const load = useCallback(
    async ({ storeId, userId }: Owner, { page = 1, quiet = false }: Request = {}) => {
      const signal = latest.start();
      const running = page > 1 ? 'more' : quiet ? undefined : 'list';
      setLoaded(held => ({ ...held, running, failed: false }));
      const of = chosen.current;
      const query = { storeId, _page: page, _limit: PAGE_SIZE, ...bookingFilterQuery(of) };
      const reply = await appointmentService
        .myBookings({ ...query, ...(userId && { userId }) }, { signal })
        .catch(() => undefined);
      if (signal.aborted) return;
      if (!reply || !responseOk(reply.code)) {
        toasts.info(appointmentLoadErrorMessage());
        // The rows stay after a failure, and a failed later page leaves more as it was, so it can
        // be asked for again.
        return setLoaded(held => ({ ...held, running: undefined, failed: page === 1 }));
      }
      const received = listResultItems(reply.result);
      const total = Number(reply.result?.total ?? 0);
      setLoaded(held => {
        const before = page > 1 ? held.rows : [];
        const known = new Set(before.map(row => row.id));
        const added = received.filter(row => !known.has(row.id));
        const rows = [...before, ...added];
        // With a total of 12, page 1 gives 10 rows and more is true; page 2 adds 2, and 12 < 12
        // ends the paging. A page with no new ids ends it too, whatever the total. Leaving out
        // running clears it.
        return { rows, page, more: added.length > 0 && rows.length < total, of, failed: false };
      });
    },
    [latest],
  );

  const choose = useCallback((next: BookingFilter) => {
    chosen.current = next;
    setFilter(next);
  }, []);

  // Before the first load and right after choose, of differs from filter, so the list counts as
  // waiting until matching rows arrive or the load fails.
  const waiting = loaded.running === 'list' || (loaded.of !== filter && !loaded.failed);
  return { ...loaded, filter, waiting, choose, load };
}
