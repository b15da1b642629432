/*
 * Loads the sessions and courses of one store and hands them to SchedulePage. Sessions are fetched
 * page after page and courses after that, and nothing is drawn until both are there.
 */
import { useEffect, useState } from 'react';
import type { AppointmentCourse, AppointmentSession } from '@/pages/appointment/shared/api/records';
import { appointmentService } from '@/pages/appointment/shared/api/service';
import { appointmentScheduleRange } from '@/pages/appointment/shared/time/time';
import { SchedulePage } from '../SchedulePage';

const timeZone = 'Asia/Shanghai';

/** The busiest sample store: 60 sessions a day, 200 teachers. */
const storeId = 'academy';

async function load() {
  const sessions: AppointmentSession[] = [];
  // Worked out once before the loop, so that the pages all cut from the same time range.
  const query = { storeId, ...appointmentScheduleRange('', timeZone, Date.now()), _limit: 100 };
  // The total starts at 1 to let the first request through and is then replaced by the reported
  // one. With 130 sessions, page 1 brings 100, page 2 brings the other 30, and the loop ends.
  for (let page = 1, total = 1; sessions.length < total; page++) {
    const { result } = await appointmentService.sessionList({ ...query, _page: page });
    // Ends the loop on a missing or empty page, which would otherwise repeat forever if the total
    // were larger than what is delivered.
    if (!result?.list.length) break;
    sessions.push(...result.list);
    total = result.total;
  }
  const courses = await appointmentService.courseList({ storeId });
  return { sessions, courses: courses.result?.list ?? [] };
}

export default function Schedule() {
  const [lists, setLists] = useState<{ sessions: AppointmentSession[]; courses: AppointmentCourse[] }>();
  useEffect(() => {
    void load().then(setLists);
  }, []);
  return lists && <SchedulePage {...lists} timeZone={timeZone} />;
}
