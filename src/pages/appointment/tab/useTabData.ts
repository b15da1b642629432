import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useLongAway } from '@/components/useLongAway';
import { useReconnect } from '@/components/useReconnect';
import { useLatestLoad } from '@/utils/latest';
import { appointmentStoreKey } from '../shared/api/contract';
import type { AppointmentStore } from '../shared/api/records';
import { lastStore } from '../shared/screen/lastStore';
import { loadTab, NO_OPTIONS, NO_SCHEDULE, type TabData } from './loadTab';
import { resolveAppointmentStoreView } from './storeChoice';
import { useDebouncedLatestTask } from './useDebouncedLatestTask';
import { useStoreOptions } from './useStoreOptions';

interface Wanted {
  inView: boolean;
  loggedIn: boolean;
  /** The store that the route asks for; empty for the last one. */
  routeStoreId: string;
  date: string;
  /** The whole week of that date is in view. */
  week: boolean;
}

/** Records by their key, each once, the first first. */
function distinctStores(stores: (AppointmentStore | undefined)[]): AppointmentStore[] {
  const byKey = new Map<string, AppointmentStore>();
  for (const store of stores) {
    const key = appointmentStoreKey(store);
    if (store && key && !byKey.has(key)) byKey.set(key, store);
  }
  return [...byKey.values()];
}

/** The store of the booking tab with all that is loaded of it. */
export function useTabData({ inView, loggedIn, routeStoreId, date, week }: Wanted) {
  const options = useStoreOptions();
  const [data, setData] = useState<TabData>({
    storeId: routeStoreId,
    resolved: false,
    context: null,
    failed: false,
    ...NO_SCHEDULE,
    ...NO_OPTIONS,
  });
  // Loads read what others have changed while they waited.
  const latest = useRef(data);
  const show = useCallback((change: Partial<TabData>) => {
    latest.current = { ...latest.current, ...change };
    setData(latest.current);
  }, []);

  const [loading, setLoading] = useState(false);
  const guard = useLatestLoad(loggedIn);
  useEffect(() => {
    if (!loggedIn) show({ context: null });
  }, [loggedIn, show]);
  const task = useDebouncedLatestTask({ load: guard, debounceMs: 160, onLoadingChange: setLoading });
  const [turn, setTurn] = useState(0);
  const loadAgain = useCallback(() => {
    // An answer that comes before the next load begins would undo what the member has just chosen.
    guard.cancel();
    setTurn(last => last + 1);
  }, [guard]);

  const visits = useRef(0);
  const { read: readStores, forget: forgetStores } = options;
  useEffect(() => {
    if (!inView) {
      visits.current += 1;
      return task.cancel();
    }
    const visit = [visits.current, turn, loggedIn].join(':');
    const tab = {
      loggedIn,
      date,
      week,
      visit,
      data: () => latest.current,
      show,
      readStores,
      forgetStores,
    };
    task.run(`${visit}:${date}:${week}`, run => loadTab(run, tab));
  }, [inView, task, turn, loggedIn, date, week, show, readStores, forgetStores]);

  const taken = useRef(routeStoreId);
  useEffect(() => {
    if (taken.current === routeStoreId) return;
    taken.current = routeStoreId;
    show({ storeId: routeStoreId, resolved: false });
    loadAgain();
  }, [routeStoreId, show, loadAgain]);

  // Seats and the store's today have moved on meanwhile.
  useLongAway(loadAgain);

  const actions = useMemo(
    () => ({
      selectStore(store: AppointmentStore) {
        const storeId = appointmentStoreKey(store);
        if (!storeId) return;
        show({ storeId, ...NO_OPTIONS });
        lastStore.write(storeId);
        loadAgain();
      },
      retry() {
        forgetStores();
        const { storeId, scheduleStoreId, sessions } = latest.current;
        // What is there stays in view.
        show({ failed: false, resolved: Boolean(sessions) && scheduleStoreId === storeId });
        loadAgain();
      },
    }),
    [show, forgetStores, loadAgain],
  );

  useReconnect(inView && (data.failed || options.failed), actions.retry);

  const { storeId, context, resolved } = data;
  const offered = options.stores.length > 0 ? options.stores : context?.stores;
  const stores = useMemo(
    () => distinctStores([context?.currentStore, ...(offered ?? [])]),
    [context?.currentStore, offered],
  );
  return {
    ...data,
    ...actions,
    loading,
    stores,
    storesLoading: options.loading,
    store: stores.find(store => appointmentStoreKey(store) === storeId),
    readStores,
    view: resolveAppointmentStoreView({
      resolutionComplete: resolved,
      activeStoreId: storeId,
      requestFailed: options.failed,
    }),
  };
}
