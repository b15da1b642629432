import { useCallback, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import { readComingMonth } from '../shared/api/comingMonth';
import { appointmentLoadErrorMessage } from '../shared/api/errors';
import { readSessions } from '../shared/api/readSessions';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';

interface Shown {
  courses: AppointmentCourse[];
  /** Those of the whole store. */
  sessions: AppointmentSession[];
  loading: boolean;
  error?: string;
}

/** What the store offers in the coming month, for the page of one teacher. */
export function useTeacher(storeId: string, teacher: string) {
  const latest = useLatestLoad();
  const [shown, setShown] = useState<Shown>({ courses: [], sessions: [], loading: true });

  const load = useCallback(async () => {
    const signal = latest.start();
    const fail = (error: string) => setShown({ courses: [], sessions: [], loading: false, error });
    if (!storeId || !teacher) return fail('缺少老师信息，无法打开详情');
    setShown(held => ({ ...held, loading: true, error: undefined }));
    try {
      const range = await readComingMonth(storeId);
      if (signal.aborted) return;
      const [courses, sessions] = await Promise.all([
        appointmentService.courseList({ storeId, _limit: 100 }, { signal }),
        readSessions({ storeId, ...range }, signal),
      ]);
      if (signal.aborted) return;
      const error = responseOk(sessions.code) ? undefined : appointmentLoadErrorMessage();
      if (error) toasts.loadFailed(appointmentLoadErrorMessage());
      setShown(held => ({
        courses: responseOk(courses.code) ? listResultItems(courses.result) : held.courses,
        sessions: error ? [] : listResultItems(sessions.result),
        loading: false,
        error,
      }));
    } catch {
      if (!signal.aborted) fail(appointmentLoadErrorMessage());
    }
  }, [latest, storeId, teacher]);

  return { ...shown, load };
}
