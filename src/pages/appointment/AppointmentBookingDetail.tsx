/*
 * Shows one booking named by the route and lets the member act on it. The ids from the route go to
 * useBooking, whose value fills the page and decides whether there is a footer. Actions go through
 * useBookingActions, which is given both the reload and a way to put a fresh booking into the
 * loaded value.
 */
import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { Waiting } from '@/components/Waiting';
import { BookingActions } from './bookings/BookingActions';
import { BookingContent } from './bookings/BookingContent';
import { offeredActions } from './bookings/bookingRules';
import { useBooking } from './bookings/useBooking';
import { useBookingActions } from './bookings/useBookingActions';
import { resolveStoreId } from './shared/api/replies';
import { BookingScreen } from './shared/ui/BookingScreen';

export const screenProps = { options: standardOptions('预约详情') };

/** One booking of the member: its times and rules, and the way to check in, cancel or confirm a new time. */
export default function AppointmentBookingDetail() {
  const navigation = useAppNavigation();
  const params = useParams<'appointment/booking'>();
  const storeId = resolveStoreId(params);
  // Either name of the parameter is accepted, and an empty bookingId falls through to id as a
  // missing one does.
  const bookingId = String(params.bookingId || params.id || '');
  const sessionId = String(params.sessionId || '');
  // One target serves both the way back and the members-only check. It replaces this page, so the
  // booking is not left beneath the list.
  const toMine = () => navigation.replace('appointment/my', { storeId });
  const back = useGoBack(toMine);
  const loggedIn = useMembersOnly(toMine);
  const load = useBooking({ storeId, bookingId, sessionId }, loggedIn);
  // value is undefined until something has loaded, and the refresh and the footer are withheld
  // that long.
  const { value, reload, change } = load;
  const { act, busy } = useBookingActions({
    storeId,
    reload,
    // Swaps the booking alone; the context stays, so the store name remains on the page.
    onFresh: booking => change(last => ({ ...last, booking })),
  });
  return (
    <BookingScreen
      title="预约详情"
      onBack={back}
      onRefresh={value && reload}
      footer={
        value &&
        offeredActions(value.booking).length > 0 && (
          <BookingActions wide booking={value.booking} disabled={busy !== undefined} onAction={act} />
        )
      }
    >
      <Loaded load={load} placeholder={<Waiting text="正在加载预约" />} failedTitle="预约暂时无法打开">
        {({ booking, context }) => (
          <BookingContent booking={booking} storeName={context?.currentStore?.name} />
        )}
      </Loaded>
    </BookingScreen>
  );
}
