/*
 * Reads the courses and the coming month's sessions of a store. The teacher takes part only in the
 * check and the record's subject, so picking that teacher's sessions is left to the caller.
 */
import { readComingMonth } from '../shared/api/comingMonth';
import { readSessions } from '../shared/api/readSessions';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { tellUnread, Unavailable, useRecord } from '../shared/screen/useRecord';

interface Offer {
  courses: AppointmentCourse[];
  /** Those of the whole store. */
  sessions: AppointmentSession[];
}

/** What the store offers in the coming month, for the page of one teacher. */
export const useTeacher = (storeId: string, teacher: string) =>
  useRecord<Offer>(
    async (signal, _show, last) => {
      if (!storeId || !teacher) throw new Unavailable('缺少老师信息，无法打开详情');
      // Has to come first, since the range it gives goes into the query for sessions.
      const range = await readComingMonth(storeId);
      const [courses, sessions] = await Promise.all([
        appointmentService.courseList({ storeId, _limit: 100 }, { signal }),
        readSessions({ storeId, ...range }, signal),
      ]);
      if (!responseOk(sessions.code)) {
        tellUnread(signal);
        throw new Unavailable();
      }
      // Courses are the lesser part: a refused reply falls back to those of the last record, or to
      // none, while refused sessions end the read above.
      return {
        courses: responseOk(courses.code) ? listResultItems(courses.result) : (last?.courses ?? []),
        sessions: listResultItems(sessions.result),
      };
    },
    { subject: `${storeId} ${teacher}` },
  );
