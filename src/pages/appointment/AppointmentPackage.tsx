import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { Waiting } from '@/components/Waiting';
import { PackageList } from './hours/PackageList';
import { usePackages } from './hours/usePackages';
import { resolveStoreId } from './shared/api/replies';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useBackKey } from './shared/screen/useBackKey';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('课时包') };

/** The member's class-hour packages at one store. */
export default function AppointmentPackage() {
  const login = useAppointmentLogin();
  const storeId = resolveStoreId(useRouteParams<'appointment/package'>());
  // Another member, or none, starts with nothing of the one before.
  return <Packages key={`${login.loggedIn} ${storeId}`} {...login} routeStoreId={storeId} />;
}

interface Props {
  routeStoreId: string;
  loggedIn: boolean;
  ensureLogin: () => boolean;
}

function Packages({ routeStoreId, loggedIn, ensureLogin }: Props) {
  const navigation = useAppNavigation();
  const { value: hours, loading, reload } = usePackages(routeStoreId, loggedIn);
  const [refresh, refreshing] = useWrite(reload);
  const { storeId } = hours?.store.owner ?? { storeId: routeStoreId };
  const back = useGoBack(() => navigation.replace('appointment/my', { storeId }));
  useBackKey(back);
  useMembersOnly(back);

  const openLedger = () => ensureLogin() && navigation.push('appointment/ledger', { storeId });
  const right = <NavAction text="流水" onPress={openLedger} />;
  const shown = loggedIn && (!loading || refreshing) ? hours : undefined;
  return (
    <BookingScreen title="课时包" onBack={back} right={right} onRefresh={shown && refresh}>
      {loggedIn && !shown && <Waiting text="正在加载" />}
      {shown && storeId !== '' && <PackageList hours={shown} onRetry={reload} />}
      {shown && storeId === '' && (
        <NoStore icon="wallet-outline" failed={shown.store.failed} onRetry={reload} />
      )}
    </BookingScreen>
  );
}
