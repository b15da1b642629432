/*
 * Shows a member's class hours and bookings at one store, with a way on to the hour packages.
 * useMemberHours settles the store id that the whole page then uses, including the way back to the
 * schedule. Signed-out visitors get an empty frame while the members-only check does its work.
 */
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { txAs } from '@/i18n/tx';
import { BookingList } from './bookings/BookingList';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useMemberHours } from './shared/screen/useMemberHours';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('我的') };

/** The member's class hours and bookings at one store. */
export default function AppointmentMy() {
  const navigation = useAppNavigation();
  const params = useParams<'appointment/my'>();
  const { loggedIn, ensureLogin } = useAppointmentLogin();
  const load = useMemberHours(String(params.storeId ?? ''));
  const { storeId, reload } = load;
  const toSchedule = () => navigation.replace('appointment', { storeId });
  const back = useGoBack(toSchedule);
  useMembersOnly(toSchedule);

  // ensureLogin comes first, so a press without a login does not open the packages.
  const openPackages = () => ensureLogin() && navigation.push('appointment/package', { storeId });
  // An empty store id means that there is no store only once a value is there; before that the
  // booking list is shown, with hours still undefined. hoursFailed waits until no load is running,
  // so an earlier failure is not shown during a retry.
  return (
    <BookingScreen
      title={txAs('我的（预约）')}
      onBack={back}
      scroll={false}
      right={<NavAction icon="wallet-outline" text="课时包" onPress={openPackages} />}
    >
      {loggedIn &&
        (storeId === '' && load.value ? (
          <NoStore icon="calendar-days" failed={load.value.store.failed} onRetry={reload} />
        ) : (
          <BookingList
            storeId={storeId}
            hours={load.value}
            routeFilter={params.bookingFilter}
            reloadHours={reload}
            hoursFailed={load.failed !== undefined && !load.loading}
          />
        ))}
    </BookingScreen>
  );
}
