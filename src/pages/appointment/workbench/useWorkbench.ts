import { useCallback, useState } from 'react';
import { toasts } from '@/utils/toasts';
import { appointmentStoreKey, storeTimeZone } from '../shared/api/contract';
import { appointmentLoadErrorMessage } from '../shared/api/errors';
import { readList } from '../shared/api/readList';
import type {
  AppointmentSession,
  AppointmentTeacherAdjustment,
  AppointmentTeacherBooking,
  AppointmentTeacherContext,
  AppointmentTeacherFeedback,
  AppointmentTeacherLeave,
  Id,
} from '../shared/api/records';
import { normalizeAppointmentTeacherContext, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { useBookingLoad } from '../shared/screen/useBookingLoad';
import { appointmentUpcomingRange } from '../shared/time/time';

const DAYS = 15;

/** What the teacher sees. A list is absent until it has been read. */
interface Lists {
  sessions?: AppointmentSession[];
  roster?: { sessionId: Id; entries: AppointmentTeacherBooking[] };
  adjustments?: AppointmentTeacherAdjustment[];
  leaves?: AppointmentTeacherLeave[];
  feedbacks?: AppointmentTeacherFeedback[];
}

interface Held extends Lists {
  context?: AppointmentTeacherContext | null;
}

export interface Place {
  storeId: string;
  /** Empty where it is not known. */
  timeZone: string;
}

function placeOf(context: AppointmentTeacherContext | null | undefined, requested: string): Place {
  const storeId = appointmentStoreKey(context?.currentStore) || requested;
  return { storeId, timeZone: storeTimeZone(context?.stores ?? [], storeId) };
}

const readRoster = async (storeId: string, sessionId: Id, signal: AbortSignal) => {
  const entries = await readList(() =>
    appointmentService.teacherBookings({ storeId, sessionId, _limit: 100 }, { signal }),
  );
  return entries && { sessionId, entries };
};

async function readLists({ storeId, timeZone }: Place, signal: AbortSignal): Promise<Lists> {
  const sessions = await readList(() =>
    appointmentService.teacherSessions(
      { storeId, ...appointmentUpcomingRange(timeZone, DAYS), _limit: 100 },
      { signal },
    ),
  );
  const first = sessions?.[0]?.id;
  const fields = { storeId, _limit: 50 };
  const [roster, adjustments, leaves, feedbacks] = await Promise.all([
    first ? readRoster(storeId, first, signal) : sessions && { sessionId: '', entries: [] },
    readList(() => appointmentService.teacherAdjustments(fields, { signal })),
    readList(() => appointmentService.teacherLeaves(fields, { signal })),
    readList(() => appointmentService.teacherFeedbacks(fields, { signal })),
  ]);
  return { sessions, roster, adjustments, leaves, feedbacks };
}

/** Undefined when it can't be read. */
async function readContext(storeId: string, signal: AbortSignal) {
  const reply = await appointmentService.teacherContext({ storeId }, { signal }).catch(() => undefined);
  return reply && responseOk(reply.code) ? normalizeAppointmentTeacherContext(reply.result) : undefined;
}

const renew = (before: Held, fresh: Lists): Held => ({
  context: before.context,
  sessions: fresh.sessions ?? before.sessions,
  roster: fresh.roster ?? before.roster,
  adjustments: fresh.adjustments ?? before.adjustments,
  leaves: fresh.leaves ?? before.leaves,
  feedbacks: fresh.feedbacks ?? before.feedbacks,
});

/** The teacher's classes, rosters and records at one store. What can't be read anew stays as it was. */
export function useWorkbench(requestedStoreId: string) {
  const [held, setHeld] = useState<Held>({});
  const [loading, setLoading] = useState(true);
  const latest = useBookingLoad(() => {
    setHeld({});
    setLoading(false);
  });

  const load = useCallback(async () => {
    const signal = latest.start();
    setLoading(true);
    const context = await readContext(requestedStoreId, signal);
    if (signal.aborted) return;
    const place = placeOf(context, requestedStoreId);
    if (context !== undefined) {
      setHeld(before => {
        const same = placeOf(before.context, requestedStoreId).storeId === place.storeId;
        return same && context?.hasTeacher ? { ...before, context } : { context };
      });
    }
    const lists = context?.hasTeacher ? await readLists(place, signal) : {};
    if (signal.aborted) return;
    setHeld(before => renew(before, lists));
    if (context === undefined || Object.values(lists).includes(undefined)) {
      toasts.loadFailed(appointmentLoadErrorMessage());
    }
    setLoading(false);
  }, [latest, requestedStoreId]);

  const place = placeOf(held.context, requestedStoreId);

  /** Tells whether the roster is there. */
  const openRoster = async ({ id }: AppointmentSession): Promise<boolean> => {
    if (!place.storeId) {
      toasts.info('缺少门店');
      return false;
    }
    const signal = latest.start();
    setLoading(true);
    const roster = await readRoster(place.storeId, id, signal);
    if (signal.aborted) return false;
    if (roster) setHeld(before => ({ ...before, roster }));
    else toasts.loadFailed(appointmentLoadErrorMessage());
    setLoading(false);
    return roster !== undefined;
  };

  return { ...held, place, loading, load, openRoster };
}

export type Workbench = ReturnType<typeof useWorkbench>;
