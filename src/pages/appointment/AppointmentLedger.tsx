/*
 * Shows the ledger of class hours at one store, for signed-in members. The store is settled first,
 * from the route and the member's record, and the list is then built on the result. Without a
 * store the page offers a retry instead.
 */
import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { Waiting } from '@/components/Waiting';
import { LedgerList } from './hours/LedgerList';
import { type MemberStore, readMemberStore } from './shared/screen/memberRecords';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { Part, useRecord } from './shared/screen/useRecord';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('课时流水') };

/** What was added to the member's class hours at one store, and what was taken. */
export default function AppointmentLedger() {
  const navigation = useAppNavigation();
  const { loggedIn } = useAppointmentLogin();
  const routeStoreId = String(useParams<'appointment/ledger'>().storeId ?? '');
  // Nothing is read until the member is signed in, and the route's store is the subject of the
  // record.
  const load = useRecord<MemberStore>(
    async (signal, _show, last) => {
      const store = await readMemberStore(routeStoreId, signal, last);
      // A store that could not be fully read is still passed on, wrapped as a Part, so the page
      // can show what there is along with store.failed.
      return store.failed ? new Part(store) : store;
    },
    { subject: routeStoreId, wait: !loggedIn },
  );
  // The store that was actually read wins over the one in the route, which may be empty; the way
  // back to the packages then carries the settled id.
  const { storeId } = load.value?.owner ?? { storeId: routeStoreId };
  const toPackages = () => navigation.replace('appointment/package', { storeId });
  const back = useGoBack(toPackages);
  useMembersOnly(toPackages);
  // The key remounts the list when the store changes, so that no state from one store's ledger is
  // carried into another's.
  return (
    <BookingScreen title="课时流水" onBack={back} scroll={false}>
      {loggedIn && (
        <Loaded load={load} placeholder={<Waiting text="正在加载" />}>
          {store =>
            storeId === '' ? (
              <NoStore icon="wallet-outline" failed={store.failed} onRetry={load.reload} />
            ) : (
              <LedgerList key={storeId} store={store} />
            )
          }
        </Loaded>
      )}
    </BookingScreen>
  );
}
