import { useRef } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useWrite } from '@/components/useWrite';
import { systemAlert } from '@/platform/systemAlert';
import { toasts } from '@/utils/toasts';
import { appointmentActionErrorMessage } from '../shared/api/errors';
import type { AppointmentSession, Id } from '../shared/api/records';
import { responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { type CancellationQuote, readCancellationQuote } from '../shared/rules/cancellation';
import { bookingStateText } from '../shared/rules/states';
import { sessionUnavailableText } from '../shared/rules/texts';
import {
  type AppointmentBookingCommand,
  createOrReuseAppointmentBookingCommand,
  isAppointmentBookingOutcomeUnknown,
} from '../shared/rules/writeKeys';
import { lateBooking } from '../shared/screen/lateBooking';
import { bookingConfirmation, type SessionView } from './sessionView';

interface Subject {
  storeId: string;
  sessionId: string;
  session?: AppointmentSession;
  view?: SessionView;
  /** The member's id at the store; nothing can be booked before it is known. */
  userId?: Id;
  /** Reads the session again. */
  reload: () => Promise<unknown>;
}

/** The cancellation terms as they are now, which the member must see before booking. */
async function readTerms(storeId: string, id: Id): Promise<CancellationQuote | null> {
  try {
    const { code, result } = await appointmentService.memberSessionDetail({ storeId, id });
    return responseOk(code) ? readCancellationQuote(result) : null;
  } catch {
    return null;
  }
}

/** Books the session or a place on its waitlist, once the member has confirmed the terms. */
export function useBookSession({ storeId, sessionId, session, view, userId, reload }: Subject) {
  const navigation = useAppNavigation();
  const command = useRef<AppointmentBookingCommand>(undefined);

  const [submit, submitting] = useWrite(async (joinWaitlistWhenFull: boolean) => {
    if (!userId || !session) return;
    if (!view?.bookable) return toasts.info(sessionUnavailableText(session));
    const input = { storeId, sessionId, userId, joinWaitlistWhenFull };
    const sent = createOrReuseAppointmentBookingCommand(command.current, input);
    command.current = sent;
    toasts.busy('预约中...');
    const reply = await appointmentService.book({ ...sent }).catch(() => undefined);
    if (!reply) return toasts.info('预约失败，请稍后重试');
    const unknown = isAppointmentBookingOutcomeUnknown(reply.code);
    if (!unknown) command.current = undefined;
    if (responseOk(reply.code)) {
      const { id: bookingId, state, sessionId: booked = sessionId } = reply.result ?? {};
      toasts.clear();
      if (navigation.isFocused())
        return navigation.replace('appointment/booking', { storeId, bookingId, sessionId: booked });
      lateBooking.emit();
      return toasts.success(bookingStateText(state));
    }
    toasts.info(appointmentActionErrorMessage(reply, '预约失败'));
    // The session may have filled up: then the page offers the waitlist.
    if (!unknown) await reload();
  });

  const [book, preparing] = useWrite(async () => {
    if (!session || !view) return;
    const quote = await readTerms(storeId, sessionId);
    if (!navigation.isFocused()) return;
    if (!quote) return toasts.info('取消条件暂不可用，请刷新后重试');
    systemAlert('确认预约', bookingConfirmation(session, view, quote), [
      { text: '再看看', style: 'cancel' },
      { text: view.waitlist ? '加入候补' : '确认预约', onPress: () => void submit(view.waitlist) },
    ]);
  });

  return { book, submitting: submitting || preparing };
}
