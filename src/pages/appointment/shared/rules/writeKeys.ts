import type { Id } from '../api/records';

type Clock = () => number;

export type MemberAction = 'cancel' | 'check-in' | 'confirm-reschedule';

interface AppointmentIdempotencyKeyStore {
  get(action: MemberAction, subject?: Id): string;
  clear(action: MemberAction, subject?: Id): void;
}

/** Keeps the key of each write until it is known to have succeeded, so that sending it again can't take effect twice. */
export function createAppointmentIdempotencyKeyStore(now: Clock = Date.now): AppointmentIdempotencyKeyStore {
  const keys = new Map<string, string>();
  const read = (subject?: Id) => {
    const text = String(subject || '').trim();
    if (!text) throw new Error('约课写操作缺少业务对象');
    return text;
  };
  return {
    get(action, subject) {
      const text = read(subject);
      const scope = `${action}:${text}`;
      const cleaned = text.replace(/[^A-Za-z0-9_-]+/g, '-').slice(0, 64);
      const key = keys.get(scope) ?? `tavik-member-${action}-${cleaned}-${now()}`;
      keys.set(scope, key);
      return key;
    },
    clear(action, subject) {
      keys.delete(`${action}:${read(subject)}`);
    },
  };
}

interface BookingInput {
  storeId: Id;
  sessionId: Id;
  userId: Id;
  joinWaitlistWhenFull: boolean;
}

export interface AppointmentBookingCommand extends BookingInput {
  idempotencyKey: string;
}

/** The earlier command when it asks for the same, else a new one with a key of its own. */
export function createOrReuseAppointmentBookingCommand(
  previous: AppointmentBookingCommand | null | undefined,
  input: BookingInput,
  now: Clock = Date.now,
): AppointmentBookingCommand {
  const { storeId, sessionId, userId, joinWaitlistWhenFull } = input;
  const same =
    previous?.storeId === storeId &&
    previous.sessionId === sessionId &&
    previous.userId === userId &&
    previous.joinWaitlistWhenFull === joinWaitlistWhenFull;
  if (previous && same) return previous;
  return { storeId, sessionId, userId, joinWaitlistWhenFull, idempotencyKey: `app-${sessionId}-${now()}` };
}

/** The request was cancelled or got no answer: the server may have acted or not. */
export const isAppointmentBookingOutcomeUnknown = (code: number): boolean => code === 499 || code === 999;
