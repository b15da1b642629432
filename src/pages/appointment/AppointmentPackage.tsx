/*
 * Lists a member's class-hour packages at one store and leads on to the ledger. The page tells a
 * refresh asked for by the member from other loading: the first keeps the packages in view, the
 * second gives way to the waiting text.
 */
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { Waiting } from '@/components/Waiting';
import { PackageList } from './hours/PackageList';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useMemberHours } from './shared/screen/useMemberHours';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('课时包') };

/** The member's class-hour packages at one store. */
export default function AppointmentPackage() {
  const navigation = useAppNavigation();
  const { loggedIn, ensureLogin } = useAppointmentLogin();
  const load = useMemberHours(String(useParams<'appointment/package'>().storeId ?? ''));
  const { value, loading, storeId, reload } = load;
  // Wrapping the reload gives a flag of its own for the refresh, which loading alone could not
  // tell from other reads.
  const [refresh, refreshing] = useWrite(reload);
  const toMine = () => navigation.replace('appointment/my', { storeId });
  const back = useGoBack(toMine);
  // Signed-out visitors are sent where the back button leads, to the member's page of the same
  // store.
  useMembersOnly(toMine);

  const openLedger = () => ensureLogin() && navigation.push('appointment/ledger', { storeId });
  // Loading without a refresh hides an old value, so packages are not shown while another read is
  // under way. With both flags set the value stays, and without a login nothing is shown.
  const shown = loggedIn && (!loading || refreshing) ? value : undefined;
  // The retries inside the page call reload itself, not refresh, so they do not set refreshing and
  // the waiting text can take the place of the content.
  return (
    <BookingScreen
      title="课时包"
      onBack={back}
      right={<NavAction text="流水" onPress={openLedger} />}
      onRefresh={shown && refresh}
    >
      {loggedIn && !shown && <Waiting text="正在加载" />}
      {shown && storeId !== '' && <PackageList hours={shown} onRetry={reload} />}
      {shown && storeId === '' && (
        <NoStore icon="wallet-outline" failed={shown.store.failed} onRetry={reload} />
      )}
    </BookingScreen>
  );
}
