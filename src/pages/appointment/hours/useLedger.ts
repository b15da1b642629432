/*
 * Reads one store's owner record, then the pages of hour movements kept for that owner, and hands
 * both to a screen as one object. The store comes first because row requests are made with its
 * owner; filter changes and further pages reuse it.
 */
import type { HourLedger } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';
import { type MemberStore, readMemberStore, unreadStore } from '../shared/screen/memberRecords';
import { usePagedRows } from '../shared/screen/usePagedRows';
import { useRecord } from '../shared/screen/useRecord';
import { type LedgerFilter, ledgerFilterQuery, ledgerLines } from './ledgerView';

const NONE: HourLedger[] = [];

/** The movements of the member's class hours at one store. */
export function useLedger(routeStoreId: string, loggedIn: boolean) {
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
  const {
    value: store,
    loading,
    reload: load,
  } = useRecord<MemberStore>(
    async (signal, _show, last) => {
      const found = await readMemberStore(routeStoreId, signal, last);
      // Awaited, so the store's result arrives only once its rows have been asked for. Without a
      // store id, or after an abort, no rows are requested.
      if (found.owner.storeId && !signal.aborted) await loadRows(found.owner, { quiet: true });
      return found;
    },
    { wait: !loggedIn },
  );
  const { owner, timeZone, failed: storeFailed } = store ?? unreadStore(routeStoreId);

  const chooseFilter = (filter: LedgerFilter) => {
    if (filter === list.filter) return;
    choose(filter);
    if (owner.storeId) void loadRows(owner);
  };
  const loadMore = () => {
    // With page 1 loaded, this asks for page 2.
    if (list.more && !list.running && !loading) void loadRows(owner, { page: list.page + 1 });
  };

  // Rows held for another filter are hidden, and their total with them.
  const current = list.of === list.filter;
  const rows = current ? list.rows : NONE;
  const lines = ledgerLines(rows, timeZone);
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
