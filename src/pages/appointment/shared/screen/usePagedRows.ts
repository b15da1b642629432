import { useCallback, useRef, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import type { AppointmentListResult, AppointmentResponse } from '../api/contract';
import { appointmentLoadErrorMessage } from '../api/errors';
import type { Id } from '../api/records';
import { listResultItems, responseOk } from '../api/replies';
import { type Owner, ownerQuery } from './memberRecords';

interface Loaded<Row, Filter> {
  rows: Row[];
  page: number;
  /** How many the server has. */
  total: number;
  /** It has more than these. */
  more: boolean;
  /** The filter that the rows were asked with. */
  of?: Filter;
  /** The last load of a first page failed. */
  failed: boolean;
  /** What the running request does: replaces the rows, adds to them, or renews them while they stay in view. */
  running?: 'list' | 'more' | 'quiet';
}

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

/** The first of the rows that share an id; rows without one all stay. */
export function uniqueRows<Row extends { id?: Id }>(rows: Row[]): Row[] {
  const seen = new Set<string>();
  return rows.filter(({ id }) => {
    const key = String(id ?? '');
    if (key && seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

/** The member's records of one filter, page by page. */
export function usePagedRows<Row extends { id?: Id }, Filter>(given: Source<Row, Filter>) {
  const latest = useLatestLoad();
  const [{ ask, query, pageSize, initialFilter }] = useState(given);
  const chosen = useRef(initialFilter);
  const [filter, setFilter] = useState(initialFilter);
  const [loaded, setLoaded] = useState<Loaded<Row, Filter>>({
    rows: [],
    page: 1,
    total: 0,
    more: false,
    failed: false,
  });

  const load = useCallback(
    async (owner: Owner, { page = 1, quiet = false }: Request = {}) => {
      const signal = latest.start();
      const running = page > 1 ? 'more' : quiet ? 'quiet' : 'list';
      setLoaded(held => ({ ...held, running, failed: false }));
      const of = chosen.current;
      const fields = { ...ownerQuery(owner), _page: page, _limit: pageSize, ...query(of) };
      const reply = await ask(fields, { signal }).catch(() => undefined);
      if (signal.aborted) return;
      if (!reply || !responseOk(reply.code)) {
        toasts.loadFailed(appointmentLoadErrorMessage());
        return setLoaded(held => ({ ...held, running: undefined, failed: page === 1 }));
      }
      const received = listResultItems(reply.result);
      const total = Number(reply.result?.total ?? received.length);
      setLoaded(held => {
        const before = page > 1 ? held.rows : [];
        const rows = uniqueRows([...before, ...received]);
        // A page that brings nothing new would be followed by others like it.
        const more = rows.length > before.length && rows.length < total;
        return { rows, page, total, more, of, failed: false };
      });
    },
    [latest, ask, query, pageSize],
  );

  const choose = useCallback((next: Filter) => {
    chosen.current = next;
    setFilter(next);
  }, []);

  const waiting = loaded.running === 'list' || (loaded.of !== filter && !loaded.failed);
  return { ...loaded, filter, waiting, choose, load };
}
