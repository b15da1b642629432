import type { AppointmentListResult, AppointmentResponse } from '../shared/api/contract';
import type { AppointmentSession, AppointmentStore } from '../shared/api/records';
import { listResultItems, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { appointmentScheduleRange } from '../shared/time/time';

const PAGE_SIZE = 100;
const PAGES_AT_ONCE = 6;

/** All sessions that match, however many pages they fill. One refused page refuses them all. */
async function readSessions(
  fields: Record<string, unknown>,
  signal: AbortSignal,
): Promise<AppointmentResponse<AppointmentListResult<AppointmentSession>>> {
  const readPage = (page: number) =>
    appointmentService.sessionList(
      { ...fields, _limit: PAGE_SIZE, ...(page > 1 && { _page: page }) },
      { signal },
    );
  const first = await readPage(1);
  if (!responseOk(first.code)) return first;

  const received = new Map(listResultItems(first.result).map(session => [session.id, session]));
  const total = first.result?.total ?? 0;
  const pages = Math.ceil(total / received.size);
  let grown = received.size > 0;
  for (let page = 2; grown && received.size < total; page += PAGES_AT_ONCE) {
    const before = received.size;
    const count = Math.min(PAGES_AT_ONCE, Math.max(1, pages - page + 1));
    const replies = await Promise.all(Array.from({ length: count }, (_, i) => readPage(page + i)));
    const refused = replies.find(({ code }) => !responseOk(code));
    if (refused) return refused;
    for (const { result } of replies) {
      for (const session of listResultItems(result)) received.set(session.id, session);
    }
    grown = received.size > before;
  }
  return { ...first, result: { list: [...received.values()], total } };
}

/** Courses and sessions of a store, the latter of the weeks around a date. Rejects when the store has no known zone. */
export async function readSchedule(
  storeId: string,
  store: AppointmentStore | undefined,
  { date, courseId }: { date: string; courseId: string },
  signal: AbortSignal,
) {
  const range = appointmentScheduleRange(date, store?.timeZone ?? '');
  const [courses, sessions] = await Promise.all([
    appointmentService.courseList({ storeId, _limit: PAGE_SIZE }, { signal }),
    readSessions({ storeId, ...range, courseId }, signal),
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
