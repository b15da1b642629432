import { useEffect, useState } from 'react';
import type { AppointmentBooking, Id } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { useBookingLoad } from '../shared/screen/useBookingLoad';
import { type BookingReminderGroup, buildBookingReminderGroup } from './reminder';

const LISTS = [
  { bookingFilter: 'pendingReschedule', _limit: 10 },
  { bookingFilter: 'upcoming', _limit: 30 },
  { bookingFilter: 'waitlisted', _limit: 10 },
];

/** The bookings that may need the member soon; nothing when none of the lists can be read. */
async function readBookings(storeId: string, userId: Id, signal: AbortSignal) {
  const replies = await Promise.allSettled(
    LISTS.map(list => appointmentService.myBookings({ storeId, userId, _page: 1, ...list }, { signal })),
  );
  const read = replies.flatMap(one =>
    one.status === 'fulfilled' && responseOk(one.value.code) ? [listResultItems(one.value.result)] : [],
  );
  if (read.length === 0) return undefined;
  return [...new Map<Id, AppointmentBooking>(read.flat().map(booking => [booking.id, booking])).values()];
}

interface Reminder {
  of: string;
  loading: boolean;
  group?: BookingReminderGroup;
  /** All that were looked at: those still to come. */
  bookings: AppointmentBooking[];
}

const NOTHING: Reminder = { of: '', loading: false, bookings: [] };

/** What the header reminds the member of; read anew whenever the screen comes into view. */
export function useReminder(inView: boolean, storeId: string, userId: Id = '') {
  const [reminder, setReminder] = useState(NOTHING);
  const load = useBookingLoad(() => setReminder(NOTHING));
  useEffect(() => {
    if (!inView) return;
    const signal = load.start();
    if (!storeId || !userId) {
      setReminder(NOTHING);
      return;
    }
    const of = `${storeId}:${userId}`;
    setReminder(last => ({
      ...(last.of === of ? last : NOTHING),
      of,
      loading: last.of !== of || !last.group,
    }));
    void readBookings(storeId, userId, signal).then(bookings => {
      if (signal.aborted) return;
      setReminder(last => ({
        of,
        loading: false,
        group: bookings ? buildBookingReminderGroup(bookings) : last.group,
        bookings: bookings ?? last.bookings,
      }));
    });
  }, [inView, storeId, userId, load]);
  return reminder;
}
