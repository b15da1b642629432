import type { AppointmentSession, RosterMember } from '../api/records';
import { safeArray } from '../api/replies';

/** The members to list for a session, or nothing where the server does not show them to this member. */
export function visibleAppointmentStudentRoster(
  loggedIn: boolean,
  session?: Partial<AppointmentSession> | null,
): { visible: true; items: RosterMember[] } | undefined {
  const roster = session?.studentRoster;
  return loggedIn && roster?.visible === true ? { visible: true, items: safeArray(roster.items) } : undefined;
}
