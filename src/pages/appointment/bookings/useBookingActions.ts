/*
 * Runs a member's writes on a booking: cancelling, checking in and confirming a new time. act
 * picks the step for an action; the step passes its work to once, and write sends it with an
 * idempotency key, tells the outcome in a toast and reloads. Cancelling takes two rounds: the
 * terms are read anew, then a dialog shows them, and only its confirmation sends the write.
 */
import { useCallback, useState } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useWrite } from '@/components/useWrite';
import { tx } from '@/i18n/tx';
import { systemAlert } from '@/platform/systemAlert';
import { NO_REPLY, unsure } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import { appointmentActionErrorMessage } from '../shared/api/errors';
import type { AppointmentBooking, Id } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { sameId } from '../shared/api/sameId';
import { appointmentService } from '../shared/api/service';
import {
  type CancellationQuote,
  cancellationConfirmation,
  NO_TERMS,
  readCancellationQuote,
} from '../shared/rules/cancellation';
import { BOOKING_STATE, canCheckInAppointmentBooking } from '../shared/rules/states';
import { localizeAppointmentText } from '../shared/rules/texts';
import { createAppointmentIdempotencyKeyStore, type MemberAction } from '../shared/rules/writeKeys';

interface Words {
  running: string;
  done: string;
  failed: string;
  /** For an answer that does not tell how it ended. */
  unclear: string;
}

/**
 * Typed over MemberAction, so a new action does not compile without its words.
 */
const WORDS: Record<MemberAction, Words> = {
  cancel: {
    running: '取消中...',
    done: '已取消预约',
    failed: '取消失败',
    unclear: '取消失败，请稍后重试',
  },
  'check-in': {
    running: '签到中...',
    done: '已签到',
    failed: '签到失败',
    unclear: '签到结果未确认，请刷新预约状态后重试',
  },
  'confirm-reschedule': {
    running: '确认中...',
    done: '已确认改期',
    failed: '确认失败',
    unclear: '确认失败，请稍后重试',
  },
};

const CANCELED = [BOOKING_STATE.canceled, BOOKING_STATE.lateCanceled];

interface Screen {
  storeId: string;
  reload: () => Promise<unknown>;
  /** Gets the booking as it was read again for its cancellation terms. */
  onFresh?: (booking: AppointmentBooking) => void;
}

/** The member's writes on their own bookings, one at a time; `busy` is the id of the booking that one runs for. */
export function useBookingActions({ storeId, reload, onFresh }: Screen) {
  const navigation = useAppNavigation();
  // Held in state so that one key store lasts as long as the hook is mounted. A store made at each
  // render would lose the key of an unsettled write, and a retry would look like a new request.
  const [keys] = useState(() => createAppointmentIdempotencyKeyStore());
  // Keeps the last id after the work has ended; the returned busy hides it when nothing runs.
  const [runningFor, setRunningFor] = useState<Id>();
  const [once, running] = useWrite(async (id: Id, work: () => Promise<void>) => {
    setRunningFor(id);
    await work();
  });

  // The subject names what the key is kept for. For a reschedule it joins booking and adjustment,
  // so a later proposal on the same booking does not share the key of an earlier one.
  async function write(
    action: MemberAction,
    subject: Id,
    send: (idempotencyKey: string) => ReturnType<typeof appointmentService.cancel>,
  ) {
    const { running, done, failed, unclear } = WORDS[action];
    toasts.busy(running);
    // A thrown error becomes undefined and is told as unclear, not as refused, since the write may
    // have reached the server. This path returns before the reload.
    const reply = await send(keys.get(action, subject)).catch(() => undefined);
    if (!reply) return toasts.info(unclear);
    const succeeded = responseOk(reply.code);
    // Cleared on success only; after a refusal or a lost answer the key stays for the next try.
    if (succeeded) keys.clear(action, subject);
    if (succeeded) toasts.success(done);
    else if (reply.code === NO_REPLY) toasts.notDone(unsure());
    else toasts.info(appointmentActionErrorMessage(reply, failed));
    // A refused cancellation means that the booking is no longer as it is shown.
    if (succeeded || action === 'cancel') await reload();
  }

  const confirmCancel = (booking: AppointmentBooking, quote: CancellationQuote) => {
    // Whether the member expects a deduction comes from the same quote as the message and travels
    // with the request, so the server learns which terms were agreed to.
    const { message, confirmLabel, expectedWillDeductOnCancel } = cancellationConfirmation(quote, tx);
    const bookingId = booking.id;
    const send = (idempotencyKey: string) =>
      appointmentService.cancel({
        storeId,
        bookingId,
        cancelReason: '用户主动取消',
        idempotencyKey,
        expectedWillDeductOnCancel,
      });
    systemAlert('确认取消预约', message, [
      { text: '保留预约', style: 'cancel' },
      {
        text: confirmLabel,
        style: 'destructive',
        // Starts a run of its own, separate from the one that read the terms.
        onPress: () => void once(bookingId, () => write('cancel', bookingId, send)),
      },
    ]);
  };

  /** The terms always come from the booking as it is now. */
  const cancel = async ({ id, sessionId }: AppointmentBooking) => {
    // The dialog is prepared inside once but opened after it, so that the reading is over before a
    // confirmation starts the write. A property is used because TypeScript does not follow an
    // assignment to a plain variable inside a callback.
    const found: { ask?: () => void } = {};
    await once(id, async () => {
      const reply = await appointmentService
        .myBookings({ storeId, sessionId, _limit: 100 })
        .catch(() => undefined);
      // Tells a good answer from a lost or refused one; only a good one is worth a reload further
      // down.
      const known = reply && responseOk(reply.code);
      const booking = known ? listResultItems(reply.result).find(row => sameId(row.id, id)) : undefined;
      const quote = readCancellationQuote(booking);
      // Stricter than the button: offeredActions falls back on the state when canCancel is absent,
      // but here it must be true and come with readable terms. A button can thus be offered and
      // its press still end without a dialog.
      if (booking?.canCancel !== true || !quote) {
        // An earlier try may have done it though its answer got lost.
        if (CANCELED.includes(Number(booking?.state))) toasts.success(WORDS.cancel.done);
        else toasts.info(NO_TERMS);
        if (known) await reload();
        return;
      }
      onFresh?.(booking);
      found.ask = () => confirmCancel(booking, quote);
    });
    // A member who has left the screen meanwhile gets no dialog over another one. ask is also
    // unset when the terms did not allow cancelling.
    if (navigation.isFocused()) found.ask?.();
  };

  async function checkIn(booking: AppointmentBooking) {
    const { id: bookingId, checkinPolicyText } = booking;
    // Too early a press is answered with the policy text, without a request.
    if (!canCheckInAppointmentBooking(booking)) {
      return toasts.info(localizeAppointmentText(checkinPolicyText, '未到签到时间'));
    }
    await once(bookingId, () =>
      write('check-in', bookingId, idempotencyKey =>
        appointmentService.checkIn({ storeId, bookingId, idempotencyKey }),
      ),
    );
  }

  async function confirmReschedule({ id: bookingId, adjustmentId }: AppointmentBooking) {
    // The adjustment is part of both the request and the key, so nothing is sent without it.
    if (!adjustmentId) return toasts.info('改期信息不完整，请刷新后重试');
    await once(bookingId, () =>
      write('confirm-reschedule', `${bookingId}:${adjustmentId}`, idempotencyKey =>
        appointmentService.confirmReschedule({ storeId, bookingId, adjustmentId, idempotencyKey }),
      ),
    );
  }

  // Holds the steps of the latest render, so act can stay the same function between renders and
  // still use the current storeId and reload.
  const steps = useLatest({ cancel, 'check-in': checkIn, 'confirm-reschedule': confirmReschedule });
  const act = useCallback(
    (action: MemberAction, booking: AppointmentBooking) => {
      void steps.current[action](booking);
    },
    [steps],
  );
  return { act, busy: running ? runningFor : undefined };
}
