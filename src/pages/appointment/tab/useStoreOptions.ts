/*
 * Reads the list of stores and keeps the pending or finished request for later callers, next to
 * the state that is drawn.
 */
import { useMemo, useRef, useState } from 'react';
import { readList } from '../shared/api/readList';
import type { AppointmentStore } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';

const readStores = () => readList(() => appointmentService.storeOptions());

/** The stores on offer: asked for once, and shared by all who need them until `forget`. */
export function useStoreOptions() {
  const [state, setState] = useState({ stores: [] as AppointmentStore[], loading: false, failed: false });
  const shared = useRef<ReturnType<typeof readStores>>(undefined);
  const actions = useMemo(() => {
    const forget = () => {
      shared.current = undefined;
    };
    /** Gives nothing when they can't be read. */
    const read = () => {
      // Callers during a read get the same promise, so they cause no second request.
      if (shared.current) return shared.current;
      setState(last => ({ ...last, loading: true, failed: false }));
      const request = readStores().then(stores => {
        // After `forget` or a newer read, an old answer still reaches its own callers but no
        // longer changes the state.
        if (shared.current === request) {
          // A failed read isn't kept, so the next call asks again; the stores last known stay.
          if (!stores) forget();
          setState(last => ({ stores: stores ?? last.stores, loading: false, failed: !stores }));
        }
        return stores;
      });
      shared.current = request;
      return request;
    };
    return { read, forget };
  }, []);
  return { ...state, ...actions };
}
