import { useState } from 'react';
import { useWrite } from '@/components/useWrite';
import { appointmentStoreKey, storeTimeZone } from '../shared/api/contract';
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
import { sameId } from '../shared/api/sameId';
import { appointmentService } from '../shared/api/service';
import { keep, useRecord } from '../shared/screen/useRecord';
import { appointmentUpcomingRange } from '../shared/time/time';

const DAYS = 15;

/** What the teacher sees. A list is absent until it has been read. */
interface Lists {
  sessions?: AppointmentSession[];
  adjustments?: AppointmentTeacherAdjustment[];
  leaves?: AppointmentTeacherLeave[];
  feedbacks?: AppointmentTeacherFeedback[];
}

interface Records extends Lists {
  context?: AppointmentTeacherContext | null;
}

interface Place {
  storeId: string;
  name?: string;
  /** Empty where it is not known. */
  timeZone: string;
}

/** The store that was asked for, or where the teacher doesn't teach there, their own. */
export function placeOf(context: AppointmentTeacherContext | null | undefined, requested: string): Place {
  const { currentStore, stores = [] } = context ?? {};
  const wanted = appointmentStoreKey(currentStore) || requested;
  const store = stores.find(one => appointmentStoreKey(one) === wanted) ?? stores[0] ?? currentStore;
  const storeId = appointmentStoreKey(store) || requested;
  return { storeId, name: store?.name, timeZone: storeTimeZone(stores, storeId) };
}

async function readLists({ storeId, timeZone }: Place, signal: AbortSignal): Promise<Lists> {
  const fields = { storeId, _limit: 50 };
  const [sessions, adjustments, leaves, feedbacks] = await Promise.all([
    readList(() => {
      const range = appointmentUpcomingRange(timeZone, DAYS, Date.now());
      return appointmentService.teacherSessions({ storeId, ...range, _limit: 100 }, { signal });
    }),
    readList(() => appointmentService.teacherAdjustments(fields, { signal })),
    readList(() => appointmentService.teacherLeaves(fields, { signal })),
    readList(() => appointmentService.teacherFeedbacks(fields, { signal })),
  ]);
  return { sessions, adjustments, leaves, feedbacks };
}

/** Undefined when it can't be read. */
async function readContext(storeId: string, signal: AbortSignal) {
  const reply = await appointmentService.teacherContext({ storeId }, { signal }).catch(() => undefined);
  return reply && responseOk(reply.code) ? normalizeAppointmentTeacherContext(reply.result) : undefined;
}

/** The members who take part in the chosen class; in the first where none was chosen or that one is no longer listed. */
function useRoster(storeId: string, sessions: AppointmentSession[] = []) {
  const [chosen, choose] = useState<Id>();
  const session = sessions.find(({ id }) => sameId(id, chosen)) ?? sessions[0];
  // It stays in view though another one comes first.
  if (session && !sameId(session.id, chosen)) choose(session.id);
  const { value, failed, loading, reload } = useRecord<AppointmentTeacherBooking[]>(
    async (signal, _show, last) => {
      const fields = { storeId, sessionId: session?.id, _limit: 100 };
      const entries = await readList(() => appointmentService.teacherBookings(fields, { signal }));
      return entries ?? keep(signal, last);
    },
    { subject: `${storeId} ${session?.id}`, wait: !session },
  );
  const open = (id: Id) => (sameId(id, session?.id) ? void reload() : choose(id));
  return { session, entries: value, failed: failed !== undefined && !loading, reload, open };
}

/** The teacher's classes, rosters and records at one store. What can't be read anew stays as it was. */
export function useWorkbench(requestedStoreId: string, loggedIn: boolean) {
  const { value, loading, reload } = useRecord<Records>(
    async (signal, show, last) => {
      const context = await readContext(requestedStoreId, signal);
      if (context === undefined) return keep(signal, last);
      const place = placeOf(context, requestedStoreId);
      const same = last && placeOf(last.context, requestedStoreId).storeId === place.storeId;
      const before: Records = same && context?.hasTeacher ? { ...last, context } : { context };
      show(before);
      if (!context?.hasTeacher) return before;
      const lists = await readLists(place, signal);
      const records = {
        context,
        sessions: lists.sessions ?? before.sessions,
        adjustments: lists.adjustments ?? before.adjustments,
        leaves: lists.leaves ?? before.leaves,
        feedbacks: lists.feedbacks ?? before.feedbacks,
      };
      return Object.values(lists).includes(undefined) ? keep(signal, records) : records;
    },
    { subject: requestedStoreId, wait: !loggedIn },
  );
  const place = placeOf(value?.context, requestedStoreId);
  const roster = useRoster(place.storeId, value?.sessions);

  const readAll = () => Promise.all([reload(), roster.session && roster.reload()]);
  const [refresh, refreshing] = useWrite(readAll);
  return {
    ...value,
    place,
    roster,
    // What is read anew by itself leaves in place what the teacher is writing in.
    loading: refreshing || (loading && !value?.sessions),
    reload: readAll,
    refresh,
  };
}

export type Workbench = ReturnType<typeof useWorkbench>;
