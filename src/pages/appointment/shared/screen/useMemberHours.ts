import { useStore } from '@/store/hooks';
import { type MemberHours, readMemberHours } from './memberRecords';
import { useRecord } from './useRecord';

/** The signed-in member's class hours, and the store that they are at. */
export function useMemberHours(routeStoreId: string) {
  const loggedIn = useStore(state => state.user.login);
  const load = useRecord<MemberHours>(
    (signal, show, last) => readMemberHours(routeStoreId, signal, show, last),
    { subject: routeStoreId, wait: !loggedIn },
  );
  return { ...load, storeId: load.value?.store.owner.storeId ?? routeStoreId };
}
