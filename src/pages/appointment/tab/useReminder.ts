import { useLoad } from '@/components/useLoad';
import { failure, NO_REPLY, success } from '@/utils/apiResponse';
import { appointmentLoadErrorMessage } from '../shared/api/errors';
import { readList } from '../shared/api/readList';
import type { AppointmentBooking, Id } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';

const LISTS = [
  { bookingFilter: 'pendingReschedule', _limit: 10 },
  { bookingFilter: 'upcoming', _limit: 30 },
  { bookingFilter: 'waitlisted', _limit: 10 },
];

interface Reminder {
  /** The rows of each list, as last read. */
  lists: AppointmentBooking[][];
  /** All that were looked at: those still to come. */
  bookings: AppointmentBooking[];
}

const NONE: AppointmentBooking[] = [];

/** The bookings of which the header reminds the member; read anew whenever the screen comes into view. */
export function useReminder(storeId: string, userId: Id = '') {
  const { value, failed, loading, reload } = useLoad<Reminder>(
    async (signal, show, last) => {
      const read = await Promise.all(
        LISTS.map(list =>
          readList(() => appointmentService.myBookings({ storeId, userId, _page: 1, ...list }, { signal })),
        ),
      );
      const lists = read.map((rows, i) => rows ?? last?.lists[i] ?? NONE);
      const bookings = [...new Map(lists.flat().map(booking => [booking.id, booking])).values()];
      const reminder = { lists, bookings };
      show(reminder);
      return read.includes(undefined) ? failure(NO_REPLY, appointmentLoadErrorMessage()) : success(reminder);
    },
    { subject: `${storeId}:${userId}`, wait: !storeId || !userId, onReturn: true, quiet: true },
  );
  return { bookings: value?.bookings ?? NONE, failed: failed !== undefined, loading, reload };
}
