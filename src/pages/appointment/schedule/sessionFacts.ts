import type { AppointmentSession } from '../shared/api/records';
import {
  isSessionFull,
  sessionDisplayActionText,
  sessionDisplayBookable,
  sessionDisplayUnavailableText,
  sessionDuration,
} from '../shared/rules/scheduleRules';
import { hasSessionParticipation } from '../shared/rules/states';
import { instantToCalendarDateTime } from '../shared/time/time';
import type { Tone } from '../shared/ui/colors';
import { monthDay } from './scheduleDays';

const orElse = (tell: () => string, fallback: string) => {
  try {
    return tell();
  } catch {
    return fallback;
  }
};

/** When it begins on the store's clocks; "-" where that can't be told. */
export function sessionTimeLabel({ startAt = '', timeZone = '' }: AppointmentSession) {
  const start = orElse(() => instantToCalendarDateTime(startAt, timeZone), '');
  return { time: start.slice(11, 16) || '-', date: monthDay(start.slice(0, 10)) || '-' };
}

export const durationText = (session: AppointmentSession) =>
  orElse(() => sessionDuration(session), '时长待定');

export interface SessionOffer {
  text: string;
  tone: Tone;
  /** Why it can't be booked; empty when it can or the member already takes part. */
  reason: string;
  /** Free and all seats; empty when the store doesn't tell. */
  seats: string;
}

/** What a session offers to this member. */
export function sessionOffer(session: AppointmentSession, loggedIn: boolean): SessionOffer {
  const { capacity, bookedCount } = session;
  const own = loggedIn && hasSessionParticipation(session);
  const bookable = sessionDisplayBookable(session, loggedIn);
  const seats = Number(capacity ?? Number.NaN);
  const free = Math.max(0, seats - Number(bookedCount ?? 0)) || 0;
  return {
    text: sessionDisplayActionText(session, loggedIn),
    tone: own ? 'green' : !bookable ? 'grey' : isSessionFull(session) ? 'orange' : 'green',
    reason: own || bookable ? '' : sessionDisplayUnavailableText(session, loggedIn),
    seats: seats >= 0 ? `余 ${free}/${seats}` : '',
  };
}
