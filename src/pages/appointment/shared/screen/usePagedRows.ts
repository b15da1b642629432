import { useState, useSyncExternalStore } from 'react';
import { joinRows, Pages } from '@/components/list/Pages';
import { toasts } from '@/utils/toasts';
import type { AppointmentListResult, AppointmentResponse } from '../api/contract';
import { APPOINTMENT_INFO_UNAVAILABLE_MESSAGE } from '../api/errors';
import type { Id } from '../api/records';
import { listResultItems, responseOk } from '../api/replies';
import { type Owner, ownerQuery } from './memberRecords';

type Reply<Row> = AppointmentResponse<AppointmentListResult<Row>> | undefined;

interface Request {
  page?: number;
  /** Keeps the rows in view until the new ones are there. */
  quiet?: boolean;
}

interface Source<Row, Filter> {
  initialFilter: Filter;
  pageSize: number;
  ask: (
    fields: Record<string, unknown>,
    options: { signal: AbortSignal },
  ) => Promise<AppointmentResponse<AppointmentListResult<Row>>>;
  /** The fields by which the server filters. */
  query: (filter: Filter) => object;
}

function memberRows<Row extends { id?: Id }, Filter>(source: Source<Row, Filter>) {
  const { ask, query, pageSize, initialFilter } = source;
  let filter = initialFilter;
  let owner: Owner = { storeId: '' };
  const pages: Pages<Row, Reply<Row>> = new Pages({
    ask(page, signal) {
      const fields = { ...ownerQuery(owner), _page: page, _limit: pageSize, ...query(filter) };
      return ask(fields, { signal }).catch(() => undefined);
    },
    read(reply) {
      if (!reply || !responseOk(reply.code)) return APPOINTMENT_INFO_UNAVAILABLE_MESSAGE;
      const rows = listResultItems(reply.result);
      return { rows, total: Number(reply.result?.total ?? rows.length) };
    },
    join: (held, added) => joinRows(held, added, row => (row.id ? String(row.id) : row)),
    // A page that brings nothing new would be followed by others like it.
    isLast: ({ total }, page, held) =>
      held.length >= total || held.length === (page > 1 ? pages.getState().rows.length : 0),
    onReply: (_, received) => received ?? toasts.loadFailed(APPOINTMENT_INFO_UNAVAILABLE_MESSAGE),
  });
  return {
    pages,
    choose(next: Filter) {
      if (next !== filter) pages.clear();
      filter = next;
    },
    load(next: Owner, { page = 1, quiet = false }: Request = {}): Promise<void> {
      owner = next;
      if (page > 1) return pages.request(page);
      if (!quiet) pages.clear();
      return pages.restart();
    },
  };
}

/** The member's records of one filter, page by page. */
export function usePagedRows<Row extends { id?: Id }, Filter>(source: Source<Row, Filter>) {
  const [{ pages, load, ...list }] = useState(() => memberRows(source));
  const [filter, setFilter] = useState(source.initialFilter);
  const { rows, page, total, ended, failed, known, loading } = useSyncExternalStore(
    pages.subscribe,
    pages.getState,
    pages.getState,
  );
  const [choose] = useState(() => (next: Filter) => {
    list.choose(next);
    setFilter(next);
  });
  return {
    rows,
    page,
    total,
    more: !ended,
    /** The filter that the rows were asked with. */
    of: known ? filter : undefined,
    failed: failed !== undefined,
    /** What the running request does: replaces the rows, adds to them, or renews them while they stay in view. */
    running: loading ? (page > 0 ? 'more' : known ? 'quiet' : 'list') : undefined,
    waiting: !known && failed === undefined,
    filter,
    choose,
    load,
  };
}
