/*
 * Holds the rules for what a course page says of its sessions: which are still to come, how full
 * they are and which action they offer.
 */
import { txAs } from '@/i18n/tx';
import type { AppointmentSession } from '../shared/api/records';
import { isToCome } from '../shared/rules/scheduleRules';
import { SESSION_STATE } from '../shared/rules/states';
import { sortByStartAt } from '../shared/time/classTimes';

/** The sessions that a member can still come to, the next first. */
export const comingSessions = <Session extends Partial<AppointmentSession>>(
  sessions: Session[],
  now: number,
): Session[] => sessions.filter(session => isToCome(session, now)).sort(sortByStartAt);

/**
 * Overbooking falls through to the waiting list: capacity 8 with 9 booked leaves -1, so 2 waiting
 * are told, or that it is full when nobody waits. Without a capacity nothing is told.
 */
export function sessionSeatText(session: Partial<AppointmentSession>): string {
  const capacity = Number(session.capacity ?? 0);
  const left = capacity - Number(session.bookedCount ?? 0);
  const waiting = Number(session.waitlistCount ?? 0);
  if (capacity === 0) return '';
  if (left > 0) return `剩余 ${left} 位`;
  return waiting > 0 ? `${waiting} 人候补` : '已满';
}

/**
 * A missing canBook or state does not stand in the way of booking; only an explicit false or
 * another state turns the action into viewing.
 */
export const sessionActionText = ({ canBook, state = SESSION_STATE.open }: Partial<AppointmentSession>) =>
  canBook === false || Number(state) !== SESSION_STATE.open ? '查看' : txAs('预约（动作）');
