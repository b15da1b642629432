import { useCallback, useState } from 'react';

import { useLatestLoad } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import { appointmentLoadErrorMessage } from '../shared/api/errors';
import type { AppointmentBooking, AppointmentCourse, AppointmentSession, Id } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';

interface Shown {
  session?: AppointmentSession;
  course?: AppointmentCourse;
  booking?: AppointmentBooking;
  error?: string;
  loading: boolean;
}

interface Subject {
  storeId: string;
  sessionId: string;
  loggedIn: boolean;
}

/** Without it the page still has the session's own title. */
async function readCourse(storeId: string, id?: Id): Promise<AppointmentCourse | undefined> {
  if (!id) return undefined;
  try {
    const { code, result } = await appointmentService.courseDetail({ storeId, id });
    return responseOk(code) && result ? result : undefined;
  } catch {
    return undefined;
  }
}

async function readBooking({ storeId, sessionId }: Subject, id: Id): Promise<AppointmentBooking | undefined> {
  const { code, msg, result } = await appointmentService.myBookings({ storeId, sessionId, _limit: 50 });
  if (!responseOk(code)) throw new Error(msg);
  return listResultItems(result).find(booking => booking.id === id);
}

/** A session with its course and the member's booking. What is shown stays until the next load has ended. */
export function useSession({ storeId, sessionId, loggedIn }: Subject, initial?: AppointmentSession) {
  const latest = useLatestLoad();
  const [shown, setShown] = useState<Shown>({ session: initial, loading: false });

  const load = useCallback(async () => {
    const signal = latest.start();
    const fail = (error: string) => setShown({ error, loading: false });
    if (!storeId || !sessionId) return fail('缺少课次信息，无法打开详情');
    setShown(held => ({ ...held, error: undefined, loading: true }));
    try {
      const read = loggedIn ? appointmentService.memberSessionDetail : appointmentService.sessionDetail;
      const { code, result: session } = await read({ storeId, id: sessionId }, { signal });
      if (signal.aborted) return;
      if (!responseOk(code)) {
        toasts.loadFailed(appointmentLoadErrorMessage());
        return fail(appointmentLoadErrorMessage());
      }
      if (!session?.id) return fail('这条课次不存在或已被门店下架');
      const courseRead = readCourse(storeId, session.courseId);
      const own = loggedIn ? session.myBookingId : undefined;
      const booking = own ? await readBooking({ storeId, sessionId, loggedIn }, own) : undefined;
      if (signal.aborted) return;
      setShown(held => ({ ...held, session, booking }));
      const course = await courseRead;
      if (!signal.aborted) setShown({ session, booking, course, loading: false });
    } catch {
      if (!signal.aborted) fail(appointmentLoadErrorMessage());
    }
  }, [latest, storeId, sessionId, loggedIn]);

  return { ...shown, load };
}
