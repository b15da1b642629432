/*
 * Adapts a list call of the booking server to the paged form of the app's lists. Rejected and
 * refused calls both become the same failure value, so the caller gets no exception from `ask`'s
 * promise.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure, NO_REPLY, success } from '@/utils/apiResponse';
import type { CallOptions } from '@/utils/service';
import type { AppointmentListResult, AppointmentResponse } from './contract';
import { appointmentLoadErrorMessage } from './errors';
import { listResultItems, responseOk } from './replies';

type Ask<Row> = (
  fields: Record<string, unknown>,
  options?: CallOptions,
) => Promise<AppointmentResponse<AppointmentListResult<Row>>>;

/** A list of the booking server as the app's lists ask for it; `fields` go with every page. */
export const pagesOf =
  <Row>(ask: Ask<Row>, fields: object) =>
  async (
    { page, rows, ...filter }: PagingQuery,
    options?: CallOptions,
  ): Promise<ApiResponse<PagedList<Row>>> => {
    // The page goes last, so no filter can override it: page 2 with 20 rows is sent as `_page: 2,
    // _limit: 20`.
    const query = { ...fields, ...filter, _page: page, _limit: rows };
    const reply = await ask(query, options).catch(() => undefined);
    if (!reply || !responseOk(reply.code)) return failure(NO_REPLY, appointmentLoadErrorMessage());
    const list = listResultItems(reply.result);
    return success({ list, total_number: Number(reply.result?.total ?? list.length) });
  };
