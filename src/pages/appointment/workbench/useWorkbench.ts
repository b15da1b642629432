import { useWrite } from '@/components/useWrite';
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
import { tellUnread, Unavailable, useRecord } from '../shared/screen/useRecord';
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

interface Records extends Lists {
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

const readRoster = async (storeId: string, sessionId: Id, signal?: AbortSignal) => {
  const entries = await readList(() =>
    appointmentService.teacherBookings({ storeId, sessionId, _limit: 100 }, { signal }),
  );
  return entries && { sessionId, entries };
};

async function readLists({ storeId, timeZone }: Place, signal: AbortSignal): Promise<Lists> {
  const sessions = await readList(() =>
    appointmentService.teacherSessions(
      { storeId, ...appointmentUpcomingRange(timeZone, DAYS, Date.now()), _limit: 100 },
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

/** The teacher's classes, rosters and records at one store. What can't be read anew stays as it was. */
export function useWorkbench(requestedStoreId: string, loggedIn: boolean) {
  const { value, loading, reload, change } = useRecord<Records>(
    async (signal, show, last) => {
      const context = await readContext(requestedStoreId, signal);
      if (context === undefined) {
        tellUnread(signal);
        if (last) return last;
        throw new Unavailable();
      }
      const place = placeOf(context, requestedStoreId);
      const same = last && placeOf(last.context, requestedStoreId).storeId === place.storeId;
      const before: Records = same && context?.hasTeacher ? { ...last, context } : { context };
      show(before);
      if (!context?.hasTeacher) return before;
      const lists = await readLists(place, signal);
      if (Object.values(lists).includes(undefined)) tellUnread(signal);
      return {
        context,
        sessions: lists.sessions ?? before.sessions,
        roster: lists.roster ?? before.roster,
        adjustments: lists.adjustments ?? before.adjustments,
        leaves: lists.leaves ?? before.leaves,
        feedbacks: lists.feedbacks ?? before.feedbacks,
      };
    },
    { subject: requestedStoreId, wait: !loggedIn },
  );
  const context = value?.context;
  const place = placeOf(context, requestedStoreId);

  const [openRoster, opening] = useWrite(async ({ id }: AppointmentSession, onOpen: () => void) => {
    if (!place.storeId) return toasts.info('缺少门店');
    const roster = await readRoster(place.storeId, id);
    if (!roster) return toasts.loadFailed(appointmentLoadErrorMessage());
    // Not into what has been read for another store or teacher since.
    change(now => (now.context === context ? { ...now, roster } : now));
    onOpen();
  });

  return { ...value, place, loading: loading || opening, load: reload, openRoster };
}

export type Workbench = ReturnType<typeof useWorkbench>;
