/*
 * Sends the check-in for one booking and reports the outcome as a toast. Each write takes an
 * idempotency key for the booking from a store held in state; an accepted reply drops the key,
 * shows success and then reloads the page's records.
 */
import { useState } from 'react';
import { useWrite } from '@/utils/latest';
import { appointmentActionErrorMessage } from '../shared/api/errors';
import type { AppointmentBooking } from '../shared/api/records';
import { responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { createAppointmentIdempotencyKeyStore } from '../shared/rules/writeKeys';
import { toasts } from '../shared/ui/toasts';

/** Checks the member in to the class of the booking. */
export function useCheckInHere(
  storeId: string,
  booking: AppointmentBooking | undefined,
  reload: () => Promise<void>,
) {
  // The lazy initialiser keeps one key store for the component's lifetime; one made during render
  // would lose its keys.
  const [keys] = useState(() => createAppointmentIdempotencyKeyStore());
  return useWrite(async () => {
    if (!booking) return;
    const { id: bookingId } = booking;
    try {
      const idempotencyKey = keys.get('check-in', bookingId);
      const reply = await appointmentService.checkIn({ storeId, bookingId, idempotencyKey });
      if (!responseOk(reply.code)) return toasts.info(appointmentActionErrorMessage(reply, '签到失败'));
      // Not reached after a refusal or a rejected call, so neither clears the key.
      keys.clear('check-in', bookingId);
      toasts.success('已签到');
      await reload();
    } catch {
      toasts.info('签到结果未确认，请刷新预约状态后重试');
    }
  });
}
