/*
 * Decides what a member can do with a booking and puts its state into words. A pending reschedule
 * is the hinge: it changes the buttons, the status, the check-in text and the countdown. The
 * functions keep no state, and the countdown takes the present as an argument, which lets tests
 * fix it.
 */
import type { AppointmentBooking } from '../shared/api/records';
import {
  BOOKING_STATE,
  bookingStateText,
  canCancelBooking,
  canCheckInAppointmentBooking,
  RESCHEDULE_STATE,
} from '../shared/rules/states';
import { localizeAppointmentText } from '../shared/rules/texts';
import type { MemberAction } from '../shared/rules/writeKeys';
import { formatStoreTime } from '../shared/time/classTimes';
import { parseRFC3339 } from '../shared/time/time';

/**
 * Any field may be absent, so the rules have to cope with undefined.
 */
type Booking = Partial<AppointmentBooking>;

export const isPending = (booking: Booking) => booking.rescheduleState === RESCHEDULE_STATE.pending;

interface OfferedAction {
  action: MemberAction;
  text: string;
  primary: boolean;
}

/** What the member can do with a booking, in the order of its buttons. */
export function offeredActions(booking: Booking): OfferedAction[] {
  const pending = isPending(booking);
  // Entries that do not apply become false and are filtered out, which keeps the order. Confirming
  // replaces check-in while a change is pending: state 100 with canCheckIn true and a pending
  // change gives 确认改期 and 免费取消, no 签到. For cancelling, canCancel decides even when it is false;
  // the state is asked only when canCancel is null or undefined.
  const actions: (OfferedAction | false)[] = [
    pending && { action: 'confirm-reschedule', text: '确认改期', primary: true },
    !pending && canCheckInAppointmentBooking(booking) && { action: 'check-in', text: '签到', primary: true },
    (booking.canCancel ?? canCancelBooking(booking.state)) && {
      action: 'cancel',
      text: pending ? '免费取消' : '取消预约',
      primary: false,
    },
  ];
  return actions.filter(action => action !== false);
}

/**
 * Derived from the buttons themselves, so texts about cancelling cannot drift from them.
 */
export const offersCancel = (booking: Booking) =>
  offeredActions(booking).some(({ action }) => action === 'cancel');

/**
 * A pending change outranks the booking's own stateText, which in turn outranks the text derived
 * from the state.
 */
export const bookingStatusText = (booking: Booking) =>
  isPending(booking)
    ? '待确认改期'
    : localizeAppointmentText(booking.stateText) || bookingStateText(booking.state);

/** When check-in opens, as long as that is what the member waits for. */
export function checkInTime(booking: Booking): string {
  const waits = booking.state === BOOKING_STATE.booked && !isPending(booking);
  return waits && !canCheckInAppointmentBooking(booking)
    ? localizeAppointmentText(booking.checkinPolicyText)
    : '';
}

/**
 * Confirmed and expired have sentences of their own; any other state, a missing one included,
 * reads as a request to confirm before the deadline.
 */
export function rescheduleDescription(booking: Booking): string {
  const { proposedStartAt, confirmDeadline, timeZone, rescheduleState } = booking;
  const proposed = formatStoreTime(proposedStartAt, timeZone, 'MM-DD HH:mm');
  if (rescheduleState === RESCHEDULE_STATE.confirmed) return `已改期至 ${proposed}`;
  if (rescheduleState === RESCHEDULE_STATE.expired) return `改期至 ${proposed} 的确认已失效`;
  return `新时间 ${proposed}，请在 ${formatStoreTime(confirmDeadline, timeZone, 'MM-DD HH:mm')} 前确认`;
}

/** The time left to confirm a proposed time; nothing where none is proposed. */
export function rescheduleCountdown(booking: Booking, now: number): string {
  if (!isPending(booking)) return '';
  let deadline: number;
  try {
    deadline = parseRFC3339(booking.confirmDeadline).epochMs;
  } catch {
    // A missing or malformed deadline makes the parser throw. The change is still pending, so the
    // member is urged on without a figure.
    return '请尽快确认';
  }
  // Cut to whole minutes: 59 min 59 s gives 59, and 40 s gives 0, which already reads as past.
  const minutes = Math.trunc((deadline - now) / 60_000);
  if (minutes <= 0) return '确认时间已过';
  const hours = Math.floor(minutes / 60);
  // 125 minutes give 2 hours and 125 % 60 = 5 minutes; below one hour the hours are left out.
  return hours > 0 ? `剩余 ${hours} 小时 ${minutes % 60} 分钟` : `剩余 ${minutes} 分钟`;
}
