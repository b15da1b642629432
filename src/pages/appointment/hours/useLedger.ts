import { useCallback, useMemo, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import type { HourLedger } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';
import { useMemberStore } from '../shared/screen/useMemberStore';
import { usePagedRows } from '../shared/screen/usePagedRows';
import { type LedgerFilter, ledgerFilterQuery, ledgerLines } from './ledgerView';

const NONE: HourLedger[] = [];

/** The movements of the member's class hours at one store. */
export function useLedger(routeStoreId: string) {
  const latest = useLatestLoad();
  const { owner, timeZone, failed: storeFailed, read: readStore } = useMemberStore(routeStoreId);
  const {
    load: loadRows,
    choose,
    ...list
  } = usePagedRows<HourLedger, LedgerFilter>({
    initialFilter: 'all',
    pageSize: 20,
    ask: appointmentService.hourLedgers,
    query: ledgerFilterQuery,
  });
  const [loading, setLoading] = useState(true);

  const load = useCallback(async () => {
    const signal = latest.start();
    setLoading(true);
    const found = await readStore(signal);
    if (signal.aborted) return;
    if (found.storeId) await loadRows(found, { quiet: true });
    if (!signal.aborted) setLoading(false);
  }, [latest, readStore, loadRows]);

  const chooseFilter = (filter: LedgerFilter) => {
    if (filter === list.filter) return;
    choose(filter);
    if (owner.storeId) void loadRows(owner);
  };
  const loadMore = () => {
    if (list.more && !list.running && !loading) void loadRows(owner, { page: list.page + 1 });
  };

  const current = list.of === list.filter;
  const rows = current ? list.rows : NONE;
  const lines = useMemo(() => ledgerLines(rows, timeZone), [rows, timeZone]);
  return {
    ...list,
    storeId: owner.storeId,
    storeFailed,
    /** Absent while it is not known. */
    total: current ? list.total : undefined,
    lines,
    loading,
    load,
    chooseFilter,
    loadMore,
  };
}
