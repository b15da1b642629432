/*
 * Collects every page of a session list into one reply. The first page gives the total and the
 * real page size; the rest are fetched in parallel rounds and merged by session id.
 */
import type { AppointmentListResult, AppointmentResponse } from './contract';
import type { AppointmentSession } from './records';
import { listResultItems, responseOk } from './replies';
import { appointmentService } from './service';

const PAGE_SIZE = 100;
const PAGES_AT_ONCE = 6;

/** All sessions that match, however many pages they fill. One refused page refuses them all. */
export async function readSessions(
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

  // Keyed by id, so a session that turns up on two pages is counted once.
  const received = new Map(listResultItems(first.result).map(session => [session.id, session]));
  const total = first.result?.total ?? 0;
  // Divides by the rows received, as the server may send fewer than asked: 120 in all with 50 on
  // the first page makes 3 pages.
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
    // A round without new sessions ends the loop, or a total that is never reached would keep it
    // asking.
    grown = received.size > before;
  }
  return { ...first, result: { list: [...received.values()], total } };
}
