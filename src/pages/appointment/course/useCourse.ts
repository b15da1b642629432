import { useCallback, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import { readComingMonth } from '../shared/api/comingMonth';
import { appointmentLoadErrorMessage } from '../shared/api/errors';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';

interface Shown {
  course?: AppointmentCourse;
  sessions: AppointmentSession[];
  /** The last read of the sessions failed: there may be others than these. */
  sessionsFailed?: boolean;
  error?: string;
}

/** A course with its coming sessions. What is shown stays until the next load has ended. */
export function useCourse(storeId: string, courseId: string, initial: Shown) {
  const latest = useLatestLoad();
  const [shown, setShown] = useState(initial);

  const load = useCallback(async () => {
    const signal = latest.start();
    const fail = (error: string) => setShown({ sessions: [], error });
    if (!storeId || !courseId) return fail('缺少课程信息，无法打开详情');
    setShown(held => ({ ...held, error: undefined }));
    try {
      const range = await readComingMonth(storeId);
      if (signal.aborted) return;
      const [detail, list] = await Promise.all([
        appointmentService.courseDetail({ storeId, id: courseId }, { signal }),
        appointmentService.sessionList({ storeId, courseId, ...range, _limit: 100 }, { signal }),
      ]);
      if (signal.aborted) return;
      const course = responseOk(detail.code) && detail.result?.id ? detail.result : undefined;
      const sessionsFailed = !responseOk(list.code);
      if (!course || sessionsFailed) toasts.loadFailed(appointmentLoadErrorMessage());
      if (!course) return fail(appointmentLoadErrorMessage());
      setShown(({ sessions }) => ({
        course,
        sessions: sessionsFailed ? sessions : listResultItems(list.result),
        sessionsFailed,
      }));
    } catch {
      if (!signal.aborted) fail(appointmentLoadErrorMessage());
    }
  }, [latest, storeId, courseId]);

  return { ...shown, load };
}
