import { useCallback, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { appointmentLoadErrorMessage } from '../shared/api/errors';
import type { AppointmentBooking, AppointmentClientContext } from '../shared/api/records';
import { listResultItems, normalizeAppointmentClientContext, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';

interface Shown {
  booking?: AppointmentBooking;
  context?: AppointmentClientContext | null;
  error?: string;
}

interface Subject {
  storeId: string;
  /** Without it, the first booking of the session is meant. */
  bookingId: string;
  sessionId: string;
}

/** One booking of the signed-in member. What is shown stays until the next load has ended. */
export function useBooking({ storeId, bookingId, sessionId }: Subject) {
  const latest = useLatestLoad();
  const [shown, setShown] = useState<Shown>({});

  const load = useCallback(async () => {
    const signal = latest.start();
    const fail = (error: string) => setShown(({ context }) => ({ context, error }));
    if (!storeId) return fail('缺少门店信息，无法打开预约详情');
    setShown(held => ({ ...held, error: undefined }));
    try {
      const query = { storeId, _limit: 50, ...(sessionId && { sessionId }) };
      const [member, bookings] = await Promise.all([
        appointmentService.context({ storeId }, { signal }),
        appointmentService.myBookings(query, { signal }),
      ]);
      if (signal.aborted) return;
      if (responseOk(member.code)) {
        const context = normalizeAppointmentClientContext(member.result);
        setShown(held => ({ ...held, context }));
      }
      if (!responseOk(bookings.code)) return fail(appointmentLoadErrorMessage());
      const booking = listResultItems(bookings.result).find(row => !bookingId || row.id === bookingId);
      if (!booking) return fail('未找到这条预约记录');
      setShown(held => ({ ...held, booking }));
    } catch {
      if (!signal.aborted) fail(appointmentLoadErrorMessage());
    }
  }, [latest, storeId, bookingId, sessionId]);

  const show = useCallback((booking: AppointmentBooking) => setShown(held => ({ ...held, booking })), []);
  return { ...shown, load, show };
}
