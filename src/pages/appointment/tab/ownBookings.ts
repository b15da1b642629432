import type { AppointmentBooking, AppointmentSession } from '../shared/api/records';

/** The schedule is read without a member; this tells it which of the classes are their own. */
export function markOwnSessions(
  sessions: AppointmentSession[],
  bookings: AppointmentBooking[],
): AppointmentSession[] {
  if (bookings.length === 0) return sessions;
  const own = new Map(bookings.map(booking => [booking.sessionId, booking]));
  return sessions.map(session => {
    const booking = session.myBookingId ? undefined : own.get(session.id);
    return booking ? { ...session, myBookingId: booking.id, myBookingState: booking.state } : session;
  });
}
