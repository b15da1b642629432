/*
 * Keeps a teacher's feedback from the first letter to the saved record. The booking, its class and
 * the text live in one draft bound to the teacher, and a FormKey beside it marks tries that send
 * the same thing. Any edit drops the key, a failed try keeps it, and a success drops it, clears
 * the draft and reads the workbench anew.
 */
import { useState } from 'react';
import { useWrite } from '@/components/useWrite';
import { toasts } from '@/utils/toasts';
import { appointmentActionErrorMessage } from '../shared/api/errors';
import type { AppointmentSession, AppointmentTeacherBooking } from '../shared/api/records';
import { responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { FormKey } from './formKey';
import { useDraft } from './useDraft';
import type { Workbench } from './useWorkbench';

const AFTER_CLASS = 2;

interface Draft {
  booking?: AppointmentTeacherBooking;
  /** The class that it belongs to. */
  session?: AppointmentSession;
  text: string;
}

/** The form for a feedback on one booking of a roster. What has been typed lasts until it is another teacher's. */
export function useFeedback({ place: { storeId }, reload }: Workbench, teacher: string | undefined) {
  const [draft, change] = useDraft<Draft>(teacher, { text: '' });
  // The initializer makes one FormKey that lasts through the renders; a new one on each render
  // would forget the last try.
  const [key] = useState(() => new FormKey());

  const [submit, busy] = useWrite(async () => {
    const { booking, text } = draft;
    const content = text.trim();
    if (!booking || !storeId || !content) return toasts.info('请选择预约并填写反馈');
    const { bookingId } = booking;
    // The booking's id gets into the key only when a new one is made. That is enough, since
    // choosing a booking drops the old key.
    const idempotencyKey = key.take(teacher ?? '', `tavik-teacher-feedback-${bookingId}-`, Date.now());
    // A request that throws becomes undefined and is told like a refusal, with draft and key left
    // for another try.
    const reply = await appointmentService
      .saveTeacherFeedback({ storeId, bookingId, type: AFTER_CLASS, content, score: 0, idempotencyKey })
      .catch(() => undefined);
    if (!reply || !responseOk(reply.code)) {
      return toasts.info(appointmentActionErrorMessage(reply, '反馈保存失败'));
    }
    key.drop();
    // What was written on while the request ran is not saved yet.
    change(now => (now.text === text ? { booking: undefined, session: undefined, text: '' } : {}));
    toasts.success('反馈已保存');
    await reload();
  });

  return {
    ...draft,
    unsent: draft.text.trim() !== '',
    busy,
    submit,
    write: (text: string) => {
      key.drop();
      change({ text });
    },
    choose: (booking: AppointmentTeacherBooking, session: AppointmentSession) => {
      key.drop();
      change({ booking, session });
    },
  };
}
