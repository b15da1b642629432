import type { AppointmentBooking } from '@/pages/appointment/shared/api/records';
import { BOOKING_STATE, canCheckInAppointmentBooking } from '@/pages/appointment/shared/rules/states';

/** Whether a class is booked or waits for the member to check in. */
export const hasPendingAppointmentReminder = (bookings: Partial<AppointmentBooking>[]): boolean =>
  bookings.some(
    booking => Number(booking.state) === BOOKING_STATE.booked || canCheckInAppointmentBooking(booking),
  );
