/*
 * Reads a course and its sessions of the coming month together, under a subject made of store and
 * course id. The course is essential and its absence ends the read with an error; the sessions are
 * not, and a failing reply leaves those of the last read in place.
 */
import { readComingMonth } from '../shared/api/comingMonth';
import type { AppointmentCourse, AppointmentSession } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { Part, tellUnread, Unavailable, useRecord } from '../shared/screen/useRecord';

interface CourseRecords {
  course: AppointmentCourse;
  sessions: AppointmentSession[];
  /** The last read of the sessions failed: there may be others than these. */
  sessionsFailed?: boolean;
}

/** A course with its coming sessions. */
export const useCourse = (storeId: string, courseId: string, initial?: CourseRecords) =>
  useRecord<CourseRecords>(
    async (signal, _show, last) => {
      if (!storeId || !courseId) throw new Unavailable('缺少课程信息，无法打开详情');
      const range = await readComingMonth(storeId);
      // A rejected request rejects the whole read; just replies with a failing code reach the
      // checks below.
      const [detail, list] = await Promise.all([
        appointmentService.courseDetail({ storeId, id: courseId }, { signal }),
        appointmentService.sessionList({ storeId, courseId, ...range, _limit: 100 }, { signal }),
      ]);
      // A successful reply without an id counts as no course.
      const course = responseOk(detail.code) && detail.result?.id ? detail.result : undefined;
      const sessionsFailed = !responseOk(list.code);
      if (!course || sessionsFailed) tellUnread(signal);
      if (!course) throw new Unavailable();
      // After a failed reply the earlier sessions stay, or an empty list on a first read;
      // sessionsFailed tells the two kinds of empty apart.
      const sessions = sessionsFailed ? (last?.sessions ?? []) : listResultItems(list.result);
      const records = { course, sessions, sessionsFailed };
      return sessionsFailed ? new Part(records) : records;
    },
    { subject: `${storeId} ${courseId}`, initial },
  );
