import { useCallback, useState } from 'react';
import { useLatestLoad } from '@/utils/latest';
import { readHourPackages } from '../shared/api/readHourPackages';
import type { HourPackage } from '../shared/api/records';
import { useMemberStore } from '../shared/screen/useMemberStore';

interface Shown {
  packages: HourPackage[];
  loading: boolean;
  failed: boolean;
}

/** The member's class-hour packages at one store. */
export function usePackages(routeStoreId: string) {
  const latest = useLatestLoad();
  const { read: readStore, failed: storeFailed, ...store } = useMemberStore(routeStoreId);
  const [shown, setShown] = useState<Shown>({ packages: [], loading: true, failed: false });

  const renew = useCallback(async () => {
    const signal = latest.start();
    const owner = await readStore(signal);
    if (signal.aborted) return;
    const packages = owner.storeId ? await readHourPackages(owner, signal) : undefined;
    if (signal.aborted) return;
    setShown(held => ({ packages: packages ?? held.packages, loading: false, failed: !packages }));
  }, [latest, readStore]);

  const load = useCallback(() => {
    setShown(held => ({ ...held, loading: true, failed: false }));
    return renew();
  }, [renew]);

  return { ...shown, ...store, storeFailed, load, renew };
}
