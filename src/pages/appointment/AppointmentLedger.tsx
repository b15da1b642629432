import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useStore } from '@/store/hooks';
import { LedgerList } from './hours/LedgerList';
import { useLedger } from './hours/useLedger';
import { resolveStoreId } from './shared/api/replies';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('课时流水') };

/** What was added to the member's class hours at one store, and what was taken. */
export default function AppointmentLedger() {
  const loggedIn = useStore(state => state.user.login);
  const storeId = resolveStoreId(useRouteParams<'appointment/ledger'>());
  // Another member, or none, starts with nothing of the one before.
  return <Ledger key={`${loggedIn} ${storeId}`} loggedIn={loggedIn} routeStoreId={storeId} />;
}

interface Props {
  routeStoreId: string;
  loggedIn: boolean;
}

function Ledger({ routeStoreId, loggedIn }: Props) {
  const navigation = useAppNavigation();
  const ledger = useLedger(routeStoreId, loggedIn);
  const { storeId, loading, storeFailed, load } = ledger;
  const back = useGoBack(() => navigation.replace('appointment/package', { storeId }));
  useMembersOnly(back);
  const shown = storeId !== '' || loading;
  return (
    <BookingScreen title="课时流水" onBack={back} scroll={false}>
      {loggedIn && shown && <LedgerList ledger={ledger} />}
      {loggedIn && !shown && <NoStore icon="wallet-outline" failed={storeFailed} onRetry={load} />}
    </BookingScreen>
  );
}
