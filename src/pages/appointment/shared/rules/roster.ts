import { listOf } from '@/utils/listOf';
import type { AppointmentSession, RosterMember } from '../api/records';

/** The members to list for a session, or nothing where the server does not show them to this member. */
export function visibleAppointmentStudentRoster(
  loggedIn: boolean,
  session?: Partial<AppointmentSession> | null,
): { visible: true; items: RosterMember[] } | undefined {
  const roster = session?.studentRoster;
  return loggedIn && roster?.visible === true ? { visible: true, items: listOf(roster.items) } : undefined;
}
