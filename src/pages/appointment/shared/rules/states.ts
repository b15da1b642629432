/*
 * Decides what state a booking or session is in, how that is worded and what the member may do
 * with it. The booking table is the one source for codes, texts and permissions, and lookups in it
 * go through one function that tolerates numbers and strings. Participation is settled first: both
 * the text of the member's part and the question whether the session can be booked depend on it.
 * Where the server sends an explicit permission it goes before the state.
 */
import { tx } from '@/i18n/tx';
import type { AppointmentBooking, AppointmentSession } from '../api/records';
import { sameId } from '../api/sameId';

/**
 * An optional flag that is left out of a row is read as false.
 */
interface BookingFacts {
  code: number;
  label: string;
  /** The text of the booking itself, where it is another than that of its session. */
  bookingLabel?: string;
  /** Still counts as taking part in the session. */
  active: boolean;
  history?: boolean;
  /** Used only when the server does not say so itself. */
  mayCancel?: boolean;
  mayCheckIn?: boolean;
}

/**
 * `satisfies` checks each row but keeps the exact key names, from which BOOKING_STATE gets its
 * typed keys. A new state needs only a row here.
 */
const BOOKING = {
  booked: {
    code: 100,
    label: '已预约',
    bookingLabel: '预约成功',
    active: true,
    mayCancel: true,
    mayCheckIn: true,
  },
  waitlisted: { code: 150, label: '候补中', active: true, mayCancel: true },
  checkedIn: { code: 200, label: '已签到', active: true },
  attended: { code: 300, label: '已完成', active: true, history: true },
  canceled: { code: 400, label: '已取消', active: false, history: true },
  leaveApproved: { code: 450, label: '已请假', active: true },
  lateCanceled: { code: 500, label: '逾期取消', active: false, history: true },
  noShow: { code: 600, label: '未到课', active: true, history: true },
} satisfies Record<string, BookingFacts>;

/**
 * Object.fromEntries forgets the names of the keys, so the cast puts them back.
 */
const codes = <Key extends string>(table: Record<Key, { code: number }>) =>
  Object.fromEntries(Object.entries<{ code: number }>(table).map(([key, { code }]) => [key, code])) as Record<
    Key,
    number
  >;

export const BOOKING_STATE = codes(BOOKING);
export const RESCHEDULE_STATE = { none: 0, pending: 100, confirmed: 200, expired: 300 };
export const SESSION_STATE = { draft: 100, open: 200, canceled: 400, ended: 500 };
export const PACKAGE_STATE = { active: 1, frozen: 2, voided: 3, expired: 4 };

/**
 * There is no entry for 0, so a booking without a reschedule gets an empty text.
 */
const RESCHEDULE_TEXTS: Record<number, string> = { 100: '待确认改期', 200: '已确认改期', 300: '改期已失效' };
/**
 * Draft (100) is left out on purpose of the lookup below: it falls to '未开放', as a missing state
 * does.
 */
const SESSION_TEXTS: Record<number, string> = { 200: '可预约', 400: '已取消', 500: '已结束' };
const PACKAGE_TEXTS: Record<number, string> = { 1: '可用', 2: '冻结', 3: '作废', 4: '过期' };

type Code = number | string | undefined;

/**
 * Codes are compared as text, so 100 and '100' find the same row; an unknown or missing code finds
 * none.
 */
const facts = (code: Code): BookingFacts | undefined =>
  Object.values<BookingFacts>(BOOKING).find(state => String(state.code) === String(code));

export function bookingStateText(code: Code): string {
  const state = facts(code);
  return tx(state?.bookingLabel ?? state?.label ?? '处理中');
}

export function rescheduleStateText(code?: number): string {
  const text = RESCHEDULE_TEXTS[code ?? 0];
  return text ? tx(text) : '';
}

export const sessionStateText = (code?: number) => tx(SESSION_TEXTS[code ?? 0] ?? '未开放');
export const packageStateText = (code?: number) => tx(PACKAGE_TEXTS[code ?? 0] ?? '未知');

/**
 * These three go by the table alone, and a code without a row gets false.
 */
export const canCancelBooking = (code: Code) => facts(code)?.mayCancel ?? false;
const canCheckInBooking = (code: Code) => facts(code)?.mayCheckIn ?? false;
export const isHistoryBooking = (code: Code) => facts(code)?.history ?? false;

export function canCheckInAppointmentBooking(booking?: Partial<AppointmentBooking> | null): boolean {
  if (!booking) return false;
  // `??` lets the state decide only when canCheckIn is null or undefined; false from the server
  // stands.
  return booking.canCheckIn ?? canCheckInBooking(booking.state);
}

type Session = Partial<AppointmentSession>;

export const isCanceled = (session: Session) => Number(session.state) === SESSION_STATE.canceled;

/** Nobody takes part in a class that was cancelled, whatever has become of the bookings. */
export function hasSessionParticipation(session?: Session | null): boolean {
  if (!session || isCanceled(session)) return false;
  const { hasActiveParticipation, isFixedClassMemberIncluded, myBookingId, myBookingState } = session;
  if (hasActiveParticipation || isFixedClassMemberIncluded) return true;
  // A booking whose state is unknown counts as taking part, so the session isn't offered again.
  // States 400 and 500 are inactive and open it for booking once more.
  return Boolean(myBookingId) && (facts(myBookingState)?.active ?? true);
}

/** The source text of the member's part in a session; empty without one. */
export function sessionParticipationKey(
  session?: Session | null,
  booking?: Partial<AppointmentBooking> | null,
): string {
  if (!session || !hasSessionParticipation(session)) return '';
  const { myBookingId, myBookingState, isFixedClassMemberIncluded } = session;
  // A place from a fixed class may have no booking behind it, so there is no state to tell. With a
  // booking, that booking's state is told instead.
  if (isFixedClassMemberIncluded && !myBookingId) return '固定班已安排';
  // A booking of another session must not lend its state to this one.
  const own = booking?.id && sameId(booking.id, myBookingId) ? booking : undefined;
  // Tested before the state, since a booking that waits for this answer still has its usual state,
  // such as 100.
  if (own?.rescheduleState === RESCHEDULE_STATE.pending) return '待确认改期';
  // The booking's own state goes before the copy in the session. The short label is used, so 100
  // reads '已预约' and not '预约成功'.
  return facts(own?.state ?? myBookingState)?.label ?? '状态更新中';
}

export function sessionParticipationText(
  session?: Session | null,
  booking?: Partial<AppointmentBooking> | null,
): string {
  const key = sessionParticipationKey(session, booking);
  // An empty key is returned as it is and never translated.
  return key && tx(key);
}

export const sessionPublicBookable = (session?: Session | null) =>
  Number(session?.state) === SESSION_STATE.open;

export function sessionBookable(session?: Session | null): boolean {
  // Someone who takes part can't book again, even where canBook is true.
  if (!session || hasSessionParticipation(session)) return false;
  const { canBook, canWaitlist } = session;
  // A boolean canBook settles it, with a waitlist place as the second chance: false and true gives
  // true. Only without a boolean does the session's state decide.
  return typeof canBook === 'boolean' ? canBook || canWaitlist === true : sessionPublicBookable(session);
}

interface AppointmentBookingActions {
  primary: 'checkIn' | 'viewBooking';
  label: string;
  canCancel: boolean;
}

export function appointmentBookingActions(booking: Partial<AppointmentBooking>): AppointmentBookingActions {
  // Check-in is offered only on an explicit true, with no fallback to the state, and a pending
  // reschedule holds it back.
  const checkIn = booking.canCheckIn === true && booking.rescheduleState !== RESCHEDULE_STATE.pending;
  return {
    primary: checkIn ? 'checkIn' : 'viewBooking',
    label: checkIn ? '立即签到' : '查看预约',
    canCancel: booking.canCancel === true,
  };
}
