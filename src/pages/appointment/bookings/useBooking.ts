/*
 * Loads one booking together with the member's context at its store. The booking is picked from
 * the member's list, not fetched by itself. It is essential, so a refused list or a missing row
 * throws Unavailable, while a refused context falls back on the last one read.
 */
import type { AppointmentBooking, AppointmentClientContext } from '../shared/api/records';
import { listResultItems, normalizeAppointmentClientContext, responseOk } from '../shared/api/replies';
import { sameId } from '../shared/api/sameId';
import { appointmentService } from '../shared/api/service';
import { Unavailable, useRecord } from '../shared/screen/useRecord';

interface Subject {
  storeId: string;
  /** Without it, the first booking of the session is meant. */
  bookingId: string;
  sessionId: string;
}

interface BookingRecords {
  booking: AppointmentBooking;
  context?: AppointmentClientContext | null;
}

/** One booking of the signed-in member. */
export const useBooking = ({ storeId, bookingId, sessionId }: Subject, loggedIn: boolean) =>
  useRecord<BookingRecords>(
    async (signal, _show, last) => {
      if (!storeId) throw new Unavailable('缺少门店信息，无法打开预约详情');
      // The session narrows the list when it is known. The search below covers this one reply, 50
      // rows at most.
      const query = { storeId, _limit: 50, ...(sessionId && { sessionId }) };
      // Both requests share the signal, so an abort reaches both. A rejection of either fails the
      // load; only a context reply with a bad code is tolerated.
      const [member, bookings] = await Promise.all([
        appointmentService.context({ storeId }, { signal }),
        appointmentService.myBookings(query, { signal }),
      ]);
      if (!responseOk(bookings.code)) throw new Unavailable();
      const booking = listResultItems(bookings.result).find(row => !bookingId || sameId(row.id, bookingId));
      if (!booking) throw new Unavailable('未找到这条预约记录');
      // On a first load there is no earlier context, and it stays undefined.
      const context = responseOk(member.code)
        ? normalizeAppointmentClientContext(member.result)
        : last?.context;
      return { booking, context };
    },
    { subject: [storeId, bookingId, sessionId].join(' '), wait: !loggedIn },
  );
