/*
 * Files a leave for a teacher at a store and keeps what was typed when that fails. The times and
 * the reason are two drafts, because they are bound to different subjects. Submitting first turns
 * the typed times into a range, then sends it under a key that a repeated try shares. Edits go
 * through one helper that drops this key, so a changed form isn't taken for a repeat.
 */
import { useState } from 'react';
import { useWrite } from '@/components/useWrite';
import { toasts } from '@/utils/toasts';
import { appointmentActionErrorMessage } from '../shared/api/errors';
import { responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { appointmentLeaveRange, TimeContractError } from '../shared/time/time';
import { FormKey } from './formKey';
import { useDraft } from './useDraft';
import type { Workbench } from './useWorkbench';

export const LEAVE = '老师请假';

/** The field whose text is no time, or no time after the start. */
type Fault = 'startAt' | 'endAt';

/** The form for a leave. What has been typed lasts until it is another teacher's, its times also until the store changes. */
export function useLeave({ place, reload }: Workbench, teacher: string | undefined) {
  const { storeId, timeZone } = place;
  // Undefined while the teacher isn't known, which makes useDraft leave the typed times alone.
  // Otherwise teacher, store and zone are joined, as in "7,a,Asia/Shanghai", so a change of any of
  // them empties the times, which were meant for the other store's clocks.
  const subject = teacher === undefined ? undefined : [teacher, storeId, timeZone].join();
  const [times, changeTimes] = useDraft(subject, { start: '', end: '' });
  const [{ reason }, changeReason] = useDraft(teacher, { reason: LEAVE });
  const [fault, setFault] = useState<Fault>();
  // What has been filed stays in the form.
  const [unsent, setUnsent] = useState(false);
  const [key] = useState(() => new FormKey());

  const readRange = () => {
    try {
      return appointmentLeaveRange(times.start, times.end, timeZone);
    } catch (error) {
      const refused = error instanceof TimeContractError ? error : undefined;
      // Just a text that is no valid time marks a field; other errors are told by the toast alone.
      // Either way readRange returns undefined, which stops the submit before a key is taken.
      if (refused?.reason === 'TIME_FORMAT_INVALID') {
        setFault(refused.field === 'startAt' ? 'startAt' : 'endAt');
      }
      toasts.info(refused?.message || '请检查门店日期和时间');
      return undefined;
    }
  };

  const [submit, busy] = useWrite(async () => {
    if (!storeId) return toasts.info('缺少门店');
    const range = readRange();
    if (!range) return;
    // After a failure nothing has dropped the key, so the same form sent again carries the first
    // try's key, whatever the time is now.
    const idempotencyKey = key.take(subject ?? '', 'tavik-teacher-leave-', Date.now());
    const reply = await appointmentService
      .teacherLeave({ storeId, ...range, reason: reason || LEAVE, idempotencyKey })
      .catch(() => undefined);
    if (!reply || !responseOk(reply.code)) {
      return toasts.info(appointmentActionErrorMessage(reply, '请假提交失败'));
    }
    key.drop();
    setUnsent(false);
    toasts.success('请假已提交');
    await reload();
  });

  // Must run on every change of times or reason: it ends the old key, clears the marked field and
  // sets unsent, which a successful submit resets.
  const edited = () => {
    key.drop();
    setFault(undefined);
    setUnsent(true);
  };
  return {
    ...times,
    reason,
    fault,
    unsent,
    busy,
    submit,
    changeTimes: (part: Partial<typeof times>) => {
      edited();
      changeTimes(part);
    },
    changeReason: (text: string) => {
      edited();
      changeReason({ reason: text });
    },
  };
}
