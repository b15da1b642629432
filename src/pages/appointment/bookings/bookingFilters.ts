/*
 * Sorts bookings into buckets and ties these to the filters a member can choose. A filter serves
 * twice: as a query for the server and as a test on the rows it returns.
 */
import type { AppointmentBooking } from '../shared/api/records';
import { BOOKING_STATE, isHistoryBooking } from '../shared/rules/states';
import { bookingStatusText, isPending } from './bookingRules';

/**
 * as const keeps the keys literal, and both types below derive from them. A new entry also becomes
 * a bucket, as only 'all' is excluded.
 */
export const bookingFilters = [
  { key: 'all', title: '全部' },
  { key: 'pendingReschedule', title: '待确认改期' },
  { key: 'upcoming', title: '即将上课' },
  { key: 'waitlisted', title: '候补中' },
  { key: 'history', title: '历史记录' },
] as const;

export type BookingFilter = (typeof bookingFilters)[number]['key'];
export type BookingBucket = Exclude<BookingFilter, 'all'>;

/**
 * Accepts whatever a route carries: 'cancelled' is no key here and gives 'all', as does undefined.
 */
export const resolveBookingFilterParam = (value: unknown): BookingFilter =>
  bookingFilters.find(({ key }) => key === String(value))?.key ?? 'all';

export const bookingFilterQuery = (filter: BookingFilter) => ({
  bookingFilter: filter === 'all' ? undefined : filter,
});

/**
 * The order matters: a waitlisted booking with a pending change belongs to pendingReschedule.
 * Whatever isHistoryBooking does not claim ends up as upcoming.
 */
export function bookingBucket(booking: Partial<AppointmentBooking>): BookingBucket {
  if (isPending(booking)) return 'pendingReschedule';
  if (booking.state === BOOKING_STATE.waitlisted) return 'waitlisted';
  return isHistoryBooking(booking.state) ? 'history' : 'upcoming';
}

export const bookingMatchesFilter = (booking: Partial<AppointmentBooking>, filter: BookingFilter) =>
  filter === 'all' || bookingBucket(booking) === filter;

/**
 * The waitlist has a fixed title here, whatever stateText says.
 */
export const bookingBucketTitle = (booking: Partial<AppointmentBooking>) =>
  bookingBucket(booking) === 'waitlisted' ? '候补中' : bookingStatusText(booking);
