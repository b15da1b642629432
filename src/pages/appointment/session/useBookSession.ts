/*
 * Books a session in two steps. The first reads the session again, checks it against what the page
 * shows and asks the member to confirm the terms; the second, started from that dialog, sends the
 * command and then opens the booking or tells what went wrong. A ref carries the command over to
 * the next try for as long as its outcome is unknown.
 */
import { useRef } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useWrite } from '@/components/useWrite';
import { systemAlert } from '@/platform/systemAlert';
import { toasts } from '@/utils/toasts';
import { appointmentActionErrorMessage } from '../shared/api/errors';
import type { AppointmentSession, Id } from '../shared/api/records';
import { responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { NO_TERMS, readCancellationQuote } from '../shared/rules/cancellation';
import { bookingStateText } from '../shared/rules/states';
import { sessionUnavailableText } from '../shared/rules/texts';
import {
  type AppointmentBookingCommand,
  createOrReuseAppointmentBookingCommand,
  isAppointmentBookingOutcomeUnknown,
} from '../shared/rules/writeKeys';
import { startMoment } from '../shared/time/classTimes';
import { bookingConfirmation, type SessionRecords, sessionView } from './sessionView';

interface Subject {
  storeId: string;
  sessionId: string;
  /** What the page shows. */
  records?: SessionRecords;
  /** The member's id at the store; nothing can be booked before it is known. */
  userId?: Id;
  /** Reads the session again. */
  reload: () => Promise<unknown>;
  /** Gets the session as it was read again for its cancellation terms. */
  onFresh: (session: AppointmentSession) => void;
}

/**
 * A thrown error, a refused code and an empty result all become undefined, so the caller has one
 * case to handle.
 */
async function readSession(storeId: string, id: Id): Promise<AppointmentSession | undefined> {
  try {
    const { code, result } = await appointmentService.memberSessionDetail({ storeId, id });
    return (responseOk(code) && result) || undefined;
  } catch {
    return undefined;
  }
}

/** Books the session or a place on its waitlist, once the member has confirmed the terms. */
export function useBookSession({ storeId, sessionId, records, userId, reload, onFresh }: Subject) {
  const navigation = useAppNavigation();
  const command = useRef<AppointmentBookingCommand>(undefined);

  const [submit, submitting] = useWrite(async (joinWaitlistWhenFull: boolean) => {
    if (!userId) return;
    const input = { storeId, sessionId, userId, joinWaitlistWhenFull };
    const sent = createOrReuseAppointmentBookingCommand(command.current, input);
    // Stored before the request goes out, so that a lost reply still leaves the command for the
    // next try to hand in.
    command.current = sent;
    toasts.busy('预约中...');
    const reply = await appointmentService.book({ ...sent }).catch(() => undefined);
    if (!reply) return toasts.info('预约失败，请稍后重试');
    const unknown = isAppointmentBookingOutcomeUnknown(reply.code);
    // A known outcome ends the command, a refusal as much as a success. No reply at all returns
    // earlier and keeps it.
    if (!unknown) command.current = undefined;
    if (responseOk(reply.code)) {
      const { id: bookingId, state, sessionId: booked = sessionId } = reply.result ?? {};
      toasts.clear();
      // A member who has gone to another page meanwhile is not pulled away from it and gets a
      // toast instead.
      if (navigation.isFocused())
        return navigation.replace('appointment/booking', { storeId, bookingId, sessionId: booked });
      return toasts.success(bookingStateText(state));
    }
    toasts.info(appointmentActionErrorMessage(reply, '预约失败'));
    // The session may have filled up: then the page offers the waitlist.
    if (!unknown) await reload();
  });

  const [book, preparing] = useWrite(async () => {
    if (!records) return;
    const session = await readSession(storeId, sessionId);
    // The member may have left during the read, and the dialog must not open over another page.
    if (!navigation.isFocused()) return;
    if (!session) return toasts.info(NO_TERMS);
    // Handed over before the checks below, so the page has the fresh session even when the booking
    // stops at one of them.
    onFresh(session);
    const view = sessionView({ ...records, session });
    // An earlier try may have done it though its answer got lost.
    if (view.hasMyBooking)
      return navigation.replace('appointment/booking', {
        storeId,
        bookingId: session.myBookingId,
        sessionId,
      });
    if (!view.bookable) return toasts.info(sessionUnavailableText(session));
    const quote = readCancellationQuote(session);
    if (!quote) return toasts.info(NO_TERMS);
    // Compares with the session the page showed at the press. A class moved from 09:00 to 10:00
    // stops here, before the member is asked to agree to it.
    if (startMoment(session) !== startMoment(records.session))
      return toasts.info('上课时间有变动，请核对后再预约');
    // The text and the waitlist flag sent on confirming come from the same fresh view, so what is
    // booked matches what was agreed to.
    systemAlert('确认预约', bookingConfirmation(session, view, quote), [
      { text: '再看看', style: 'cancel' },
      { text: view.waitlist ? '加入候补' : '确认预约', onPress: () => void submit(view.waitlist) },
    ]);
  });

  return { book, submitting: submitting || preparing };
}
