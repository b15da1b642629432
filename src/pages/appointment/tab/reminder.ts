/*
 * Picks one booking out of a member's list and words a reminder for it. Each booking first gets
 * its start moment and, from that and its states, a tone or none. The tones are then tried in the
 * order of TONES, and the earliest booking of the first tone found is returned. Times are compared
 * as instants, while days and labels follow the clock of the booking's own time zone.
 */
import { monthDay } from '../schedule/scheduleDays';
import type { AppointmentBooking } from '../shared/api/records';
import { BOOKING_STATE, canCheckInAppointmentBooking, RESCHEDULE_STATE } from '../shared/rules/states';
import { addDays, appointmentToday, instantToCalendarDateTime, parseRFC3339 } from '../shared/time/time';

/** How many days ahead a waiting place is worth a reminder. */
const BOOKING_REMINDER_WAITLIST_DAYS = 7;

type Booking = Partial<AppointmentBooking>;

interface Start {
  epochMs: number;
  /** The store's clock, as YYYY-MM-DDTHH:mm:ss. */
  local: string;
}

/** The start of a booked class; nothing when it can't be told. */
function bookingStartMoment({ startAtLocal, timeZone = '' }: Booking): Start | undefined {
  // A missing or malformed start and an unknown zone end up in the catch, so one bad record can't
  // take the whole reminder down.
  try {
    const { epochMs } = parseRFC3339(startAtLocal);
    return { epochMs, local: instantToCalendarDateTime(startAtLocal ?? '', timeZone) };
  } catch {
    return undefined;
  }
}

function hasNotEnded({ endAtLocal }: Booking, start: Start, now: number): boolean {
  try {
    // Without an end the start stands in for it, so such a class counts as over as soon as it has
    // begun. An end before the start counts as over too.
    const end = endAtLocal ? parseRFC3339(endAtLocal).epochMs : start.epochMs;
    return end >= start.epochMs && end >= now;
  } catch {
    return false;
  }
}

function isSoon({ timeZone = '' }: Booking, start: Start, now: number): boolean {
  const local = instantToCalendarDateTime(new Date(now).toISOString(), timeZone);
  // The limit is the same clock time seven days on: at 2026-03-07T23:00:00 it is
  // 2026-03-14T23:00:00, inclusive. Both texts have one fixed format, so comparing them as strings
  // compares them in time.
  const last = addDays(local.slice(0, 10), BOOKING_REMINDER_WAITLIST_DAYS) + local.slice(10);
  return start.epochMs >= now && start.local <= last;
}

export type ReminderTone = 'urgent' | 'checkin' | 'upcoming' | 'waitlist';

/** The most pressing first. */
const TONES: { tone: ReminderTone; filterKey: string; label?: string }[] = [
  { tone: 'urgent', filterKey: 'pendingReschedule', label: '待确认改期' },
  { tone: 'checkin', filterKey: 'upcoming', label: '可签到' },
  { tone: 'upcoming', filterKey: 'upcoming' },
  { tone: 'waitlist', filterKey: 'waitlisted', label: '候补中' },
];

function toneOf(booking: Booking, start: Start | undefined, now: number): ReminderTone | undefined {
  // Comes before the check of the state, so a reschedule to confirm counts even for a cancelled
  // booking or one without a readable start.
  if (booking.rescheduleState === RESCHEDULE_STATE.pending) return 'urgent';
  if (booking.state === BOOKING_STATE.booked) {
    // Needs no start either; only the two tones below depend on the time.
    if (canCheckInAppointmentBooking(booking)) return 'checkin';
    return start && hasNotEnded(booking, start, now) ? 'upcoming' : undefined;
  }
  const waiting = booking.state === BOOKING_STATE.waitlisted && start && isSoon(booking, start, now);
  return waiting ? 'waitlist' : undefined;
}

function timeLabel(start: Start, timeZone: string, now: number): string {
  const date = start.local.slice(0, 10);
  const time = start.local.slice(11, 16);
  // Today is the store's day: at 23:00 on 03-07 a class at 00:30 on 03-08 is already tomorrow's.
  const today = appointmentToday(timeZone, now);
  if (date === today) return time;
  return date === addDays(today, 1) ? `明天 ${time}` : `${monthDay(date)} ${time}`;
}

export interface BookingReminderGroup<Item extends Booking = AppointmentBooking> {
  tone: ReminderTone;
  /** The filter of the member's bookings that lists it. */
  filterKey: string;
  /** The one that comes first. */
  bookings: [Item];
  label: string;
}

/** The booking that needs the member's attention next. */
export function buildBookingReminderGroup<Item extends Booking>(
  bookings: Item[],
  now: number,
): BookingReminderGroup<Item> | undefined {
  const candidates = bookings.map(booking => {
    const start = bookingStartMoment(booking);
    return { booking, start, tone: toneOf(booking, start, now) };
  });
  for (const { tone, filterKey, label } of TONES) {
    // `filter` makes a new array, so sorting leaves the caller's list alone. Bookings without a
    // start go last; two of them give NaN, which `|| 0` turns into a tie that keeps their order.
    const [first] = candidates
      .filter(one => one.tone === tone)
      .sort((a, b) => (a.start?.epochMs ?? Infinity) - (b.start?.epochMs ?? Infinity) || 0);
    if (!first) continue;
    const { booking, start } = first;
    // Only 'upcoming' has no fixed label, and `toneOf` gives that tone only to a booking with a
    // start, so the empty text merely satisfies the types.
    const time = label ?? (start ? `${timeLabel(start, booking.timeZone ?? '', now)} 上课` : '');
    return { tone, filterKey, bookings: [booking], label: time };
  }
  return undefined;
}
