import { readSessions } from '../shared/api/readSessions';
import type { AppointmentStore } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { appointmentScheduleRange } from '../shared/time/time';

/** Courses and sessions of a store, the latter of the weeks around a date. Rejects when the store has no known zone. */
export async function readSchedule(
  storeId: string,
  store: AppointmentStore | undefined,
  date: string,
  signal: AbortSignal,
) {
  const range = appointmentScheduleRange(date, store?.timeZone ?? '', Date.now());
  const [courses, sessions] = await Promise.all([
    appointmentService.courseList({ storeId, _limit: 100 }, { signal }),
    readSessions({ storeId, ...range }, signal),
  ]);
  return { courses, sessions, ...range };
}

/** The choices of the filters; nothing where they can't be read. */
export async function readFilterOptions(storeId: string, signal: AbortSignal) {
  const fields = { storeId, _limit: 500 };
  try {
    const [courses, teachers] = await Promise.all([
      appointmentService.courseOptions(fields, { signal }),
      appointmentService.teacherOptions(fields, { signal }),
    ]);
    return {
      complete: responseOk(courses.code) && responseOk(teachers.code),
      courses: responseOk(courses.code) ? listResultItems(courses.result) : [],
      teachers: responseOk(teachers.code) ? listResultItems(teachers.result) : [],
    };
  } catch {
    return { complete: false, courses: [], teachers: [] };
  }
}
