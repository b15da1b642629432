import type { AppointmentBooking, HourPackage } from '../shared/records';
import { BOOKING_STATE, isHistoryBooking, PACKAGE_STATE } from '../shared/states';
import { bookingStatusText, isPending } from './bookingRules';

export const bookingFilters = [
  { key: 'all', text: '全部' },
  { key: 'pendingReschedule', text: '待确认改期' },
  { key: 'upcoming', text: '即将上课' },
  { key: 'waitlisted', text: '候补中' },
  { key: 'history', text: '历史记录' },
] as const;

export type BookingFilter = (typeof bookingFilters)[number]['key'];
export type BookingBucket = Exclude<BookingFilter, 'all'>;

export const resolveBookingFilterParam = (value: unknown): BookingFilter =>
  bookingFilters.find(({ key }) => key === String(value))?.key ?? 'all';

export const bookingFilterQuery = (filter: BookingFilter) =>
  filter === 'all' ? {} : { bookingFilter: filter };

export function bookingBucket(booking: Partial<AppointmentBooking>): BookingBucket {
  if (isPending(booking)) return 'pendingReschedule';
  if (booking.state === BOOKING_STATE.waitlisted) return 'waitlisted';
  return isHistoryBooking(booking.state) ? 'history' : 'upcoming';
}

export const bookingMatchesFilter = (booking: Partial<AppointmentBooking>, filter: BookingFilter) =>
  filter === 'all' || bookingBucket(booking) === filter;

export const bookingBucketTitle = (booking: Partial<AppointmentBooking>) =>
  bookingBucket(booking) === 'waitlisted' ? '候补中' : bookingStatusText(booking);

const TERM_ENTITLEMENT = 2;
const MONTH = 30 * 24 * 60 * 60_000;

/** The class hours that can be booked with. */
export const availableHours = (packages: Partial<HourPackage>[]): number =>
  packages
    .filter(one => Number(one.state) === PACKAGE_STATE.active && one.usageMode !== TERM_ENTITLEMENT)
    .reduce((sum, one) => sum + Number(one.availableHours ?? one.remainingHours ?? 0), 0);

/** How many packages expire within 30 days; those that have expired already don't count. */
export const expiringPackages = (packages: Partial<HourPackage>[], now = Date.now()): number =>
  packages.filter(({ expireAt = '' }) => {
    const left = Date.parse(expireAt) - now;
    return left > 0 && left <= MONTH;
  }).length;
