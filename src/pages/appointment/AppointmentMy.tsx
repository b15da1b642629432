import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useStore } from '@/store/hooks';
import { BookingList } from './bookings/BookingList';
import { resolveBookingFilterParam } from './bookings/bookingFilters';
import { useBookingActions } from './bookings/useBookingActions';
import { useMyBookings } from './bookings/useMyBookings';
import { resolveStoreId } from './shared/api/replies';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('我的') };

interface Props {
  storeId: string;
  bookingFilter?: string;
  loggedIn: boolean;
}

/** The member's class hours and bookings at one store. */
export default function AppointmentMy() {
  const params = useRouteParams<'appointment/my'>();
  const loggedIn = useStore(state => state.user.login);
  const storeId = resolveStoreId(params);
  // Another member, or none, starts with nothing of the one before.
  const key = `${loggedIn} ${storeId}`;
  return <MyBookings key={key} {...{ loggedIn, storeId }} bookingFilter={params.bookingFilter} />;
}

function MyBookings({ storeId: routeStoreId, bookingFilter, loggedIn }: Props) {
  const navigation = useAppNavigation();
  const my = useMyBookings(routeStoreId, loggedIn, resolveBookingFilterParam(bookingFilter));
  const { storeId, hours, choose, refresh } = my;
  const back = useGoBack(() => navigation.replace('appointment', { storeId }));
  useMembersOnly(back);
  useFocusEffect(
    useCallback(() => {
      if (bookingFilter) choose(resolveBookingFilterParam(bookingFilter));
    }, [bookingFilter, choose]),
  );
  const actions = useBookingActions({ storeId, reload: refresh });

  const openPackages = () => navigation.push('appointment/package', { storeId });
  return (
    <BookingScreen
      title="我的"
      onBack={back}
      scroll={false}
      right={<NavAction icon="wallet-outline" text="课时包" onPress={openPackages} />}
    >
      {loggedIn && (storeId !== '' || !hours) && <BookingList my={my} {...actions} />}
      {loggedIn && storeId === '' && hours && (
        <NoStore icon="calendar-days" failed={hours.store.failed} onRetry={refresh} />
      )}
    </BookingScreen>
  );
}
