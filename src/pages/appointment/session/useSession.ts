/*
 * Loads a class session together with its course and the member's own booking. The session comes
 * first, since its `courseId` and `myBookingId` decide what else is read. A missing course is
 * tolerated, whereas a refused booking read fails the whole load.
 */
import type { AppointmentBooking, AppointmentCourse, AppointmentSession, Id } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { sameId } from '../shared/api/sameId';
import { appointmentService } from '../shared/api/service';
import { tellUnread, Unavailable, useRecord } from '../shared/screen/useRecord';

interface SessionRecords {
  session: AppointmentSession;
  course?: AppointmentCourse;
  booking?: AppointmentBooking;
}

interface Subject {
  storeId: string;
  sessionId: string;
  loggedIn: boolean;
}

/** Without it the page still has the session's own title. */
async function readCourse(storeId: string, id: Id | undefined, signal: AbortSignal) {
  if (!id) return undefined;
  try {
    const { code, result } = await appointmentService.courseDetail({ storeId, id }, { signal });
    return (responseOk(code) && result) || undefined;
  } catch {
    return undefined;
  }
}

async function readBooking({ storeId, sessionId }: Omit<Subject, 'loggedIn'>, id: Id, signal: AbortSignal) {
  const { code, result } = await appointmentService.myBookings(
    { storeId, sessionId, _limit: 50 },
    { signal },
  );
  if (!responseOk(code)) throw new Unavailable();
  // Ids are compared as texts, so 7 finds '7'. A booking that is not among the rows gives
  // undefined, not an error.
  return listResultItems(result).find(booking => sameId(booking.id, id));
}

const GONE = 404;

/** A session with its course and the member's booking. */
export const useSession = ({ storeId, sessionId, loggedIn }: Subject, initial?: AppointmentSession) =>
  useRecord<SessionRecords>(
    async (signal, show, last) => {
      if (!storeId || !sessionId) throw new Unavailable('缺少课次信息，无法打开详情');
      // Guests use the public detail; only the member's read goes through the path that needs a
      // sign-in.
      const read = loggedIn ? appointmentService.memberSessionDetail : appointmentService.sessionDetail;
      const { code, result: session } = await read({ storeId, id: sessionId }, { signal });
      const ok = responseOk(code);
      // A 404 passes on to the message below that the session is gone. Any other refusal is unread
      // rather than absent, so it must not be told as a removal.
      if (!ok && Number(code) !== GONE) {
        tellUnread(signal);
        throw new Unavailable();
      }
      if (!ok || !session?.id) throw new Unavailable('这条课次不存在或已被门店下架');
      // Not awaited yet, so it runs beside the booking read. `readCourse` catches its own
      // failures, so the waiting promise can't reject unhandled.
      const course = readCourse(storeId, session.courseId, signal);
      const own = loggedIn ? session.myBookingId : undefined;
      const booking = own ? await readBooking({ storeId, sessionId }, own, signal) : undefined;
      // Shows the session before the course arrives, with the course of the last read in its place
      // meanwhile.
      show({ session, booking, course: last?.course });
      return { session, booking, course: await course };
    },
    { subject: `${storeId} ${sessionId}`, initial: initial && { session: initial } },
  );
