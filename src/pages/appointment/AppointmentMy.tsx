import { useCallback } from 'react';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { BookingList } from './bookings/BookingList';
import { resolveBookingFilterParam } from './bookings/bookingFilters';
import { useBookingActions } from './bookings/useBookingActions';
import { useMyBookings } from './bookings/useMyBookings';
import { resolveStoreId } from './shared/api/replies';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useBackKey } from './shared/screen/useBackKey';
import { useMemberFocus } from './shared/screen/useMemberFocus';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('我的') };

interface Props {
  storeId: string;
  bookingFilter?: string;
  loggedIn: boolean;
  ensureLogin: () => boolean;
}

/** The member's class hours and bookings at one store. */
export default function AppointmentMy() {
  const params = useRouteParams<'appointment/my'>();
  const login = useAppointmentLogin(useAppNavigation());
  const storeId = resolveStoreId(params);
  // Another member, or none, starts with nothing of the one before.
  const key = `${login.loggedIn} ${storeId}`;
  return <MyBookings key={key} {...login} storeId={storeId} bookingFilter={params.bookingFilter} />;
}

function MyBookings({ storeId: routeStoreId, bookingFilter, loggedIn, ensureLogin }: Props) {
  const navigation = useAppNavigation();
  const my = useMyBookings(routeStoreId, resolveBookingFilterParam(bookingFilter));
  const { storeId, loading, storeFailed, choose, refresh } = my;
  const back = useGoBack(() => navigation.replace('appointment', { storeId }));
  useBackKey(back);
  const load = useCallback(() => {
    if (bookingFilter) choose(resolveBookingFilterParam(bookingFilter));
    return refresh();
  }, [bookingFilter, choose, refresh]);
  useMemberFocus({ ensureLogin, load, back });
  const allowed = () => ensureLogin() && storeId !== '';
  const actions = useBookingActions({ storeId, allowed, reload: refresh });

  const openPackages = () => ensureLogin() && navigation.push('appointment/package', { storeId });
  return (
    <BookingScreen
      title="我的"
      onBack={back}
      scroll={false}
      right={<NavAction icon="wallet-outline" text="课时包" onPress={openPackages} />}
    >
      {loggedIn && (storeId !== '' || loading) && <BookingList my={my} {...actions} />}
      {loggedIn && storeId === '' && !loading && (
        <NoStore icon="calendar-days" failed={storeFailed} onRetry={refresh} />
      )}
    </BookingScreen>
  );
}
