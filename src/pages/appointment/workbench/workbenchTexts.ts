/*
 * Turns the codes and times of sessions, bookings and teacher records into the words and tones
 * that the workbench shows. The functions are pure and take codes as unknown, since a reply may
 * hold them as numbers or strings. An unknown code gets a general wording instead of an error.
 * Times go through formatRange, which reads them in the zone it is given.
 */
import type { AppointmentSession, AppointmentTeacherBooking } from '../shared/api/records';
import {
  BOOKING_STATE,
  bookingStateText,
  isCanceled,
  isHistoryBooking,
  sessionStateText,
} from '../shared/rules/states';
import { nullableText } from '../shared/rules/texts';
import { formatStoreTime } from '../shared/time/classTimes';
import type { Tone } from '../shared/ui/colors';

const ADJUSTMENT_TYPES: Record<number, string> = { 1: '改期', 2: '代课', 3: '停课' };
const ADJUSTMENT_STATES: Record<number, string> = { 100: '待处理', 200: '已确认', 300: '已失效' };

/**
 * Number('2') finds 代课 just as 2 does. Undefined becomes NaN, which has no entry, and so falls to
 * the general word.
 */
export const adjustmentTypeText = (type: unknown) => ADJUSTMENT_TYPES[Number(type)] ?? '调课';
export const adjustmentStateText = (state: unknown) => ADJUSTMENT_STATES[Number(state)] ?? '处理中';
export const leaveStateText = (state: unknown) => (Number(state) === 1 ? '生效中' : '已停用');
export const feedbackTypeText = (type: unknown) => (Number(type) === 1 ? '课前评估' : '课后反馈');

/**
 * Waiting is tested first, so it is yellow whatever isHistoryBooking says of it. What is neither
 * waiting nor history is green, an unknown code such as 7 included.
 */
export function bookingStatusTone(state: unknown): Tone {
  if (Number(state) === BOOKING_STATE.waitlisted) return 'yellow';
  return isHistoryBooking(Number(state)) ? 'grey' : 'green';
}

/** How a member's place in the class is told. */
export const rosterState = ({ bookingState, bookingStateText: told }: AppointmentTeacherBooking) => ({
  text: nullableText(told) || bookingStateText(Number(bookingState)),
  tone: bookingStatusTone(bookingState),
});

/**
 * With || an empty name is passed over like a missing one.
 */
export const rosterTitle = (session?: Partial<AppointmentSession>) =>
  session?.courseTitle || session?.courseName || session?.title || '预约名单';

/**
 * The local times are preferred, and the session's own zone goes before the one handed in.
 */
export const sessionTime = (session: AppointmentSession, timeZone: string): string =>
  formatRange(
    session.startAtLocal || session.startAt,
    session.endAtLocal || session.endAt,
    session.timeZone || timeZone,
  );

/** Empty for a class that takes place. */
export const canceledText = (session: AppointmentSession): string =>
  isCanceled(session) ? sessionStateText(session.state) : '';

/** From when to when by the store's clocks; the date of the end only where it is another day. */
export function formatRange(start?: string, end?: string, timeZone?: string): string {
  const told = (time: string | undefined, pattern?: string) =>
    formatStoreTime(time, timeZone, pattern ?? 'MM月DD日 HH:mm');
  const startText = told(start);
  // The days are compared in the given zone, not in UTC. In Shanghai 15:00Z to 17:00Z runs from
  // 23:00 to 01:00, so the end is told with its date although the UTC day is the same.
  const sameDay = told(start, 'YYYY-MM-DD') === told(end, 'YYYY-MM-DD');
  const endText = told(end, sameDay ? 'HH:mm' : undefined);
  // "-" is what a missing time is told as. If the end is missing the start stands alone, and if
  // the start is missing the result is "-".
  return startText === '-' || endText === '-' ? startText : `${startText}-${endText}`;
}
