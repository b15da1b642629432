import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { Waiting } from '@/components/Waiting';
import { BookingActions } from './bookings/BookingActions';
import { BookingContent } from './bookings/BookingContent';
import { offeredActions } from './bookings/bookingRules';
import { useBooking } from './bookings/useBooking';
import { useBookingActions } from './bookings/useBookingActions';
import { resolveStoreId } from './shared/api/replies';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useBackKey } from './shared/screen/useBackKey';
import { BookingScreen } from './shared/ui/BookingScreen';
import { Failure } from './shared/ui/Failure';

export const screenProps = { options: standardOptions('预约详情') };

interface Props {
  storeId: string;
  bookingId: string;
  sessionId: string;
  loggedIn: boolean;
}

/** One booking of the member: its times and rules, and the way to check in, cancel or confirm a new time. */
export default function AppointmentBookingDetail() {
  const params = useRouteParams<'appointment/booking'>();
  const { loggedIn } = useAppointmentLogin();
  const storeId = resolveStoreId(params);
  const bookingId = String(params.bookingId || params.id || '');
  const sessionId = String(params.sessionId || '');
  // Another member, or none, starts with nothing of the one before.
  const key = [loggedIn, storeId, bookingId, sessionId].join(' ');
  return <Booking key={key} {...{ storeId, bookingId, sessionId, loggedIn }} />;
}

function Booking({ loggedIn, ...subject }: Props) {
  const { storeId } = subject;
  const navigation = useAppNavigation();
  const back = useGoBack(() => navigation.replace('appointment/my', { storeId }));
  useBackKey(back);
  useMembersOnly(back);
  const { value, failed, loading, reload, change } = useBooking(subject, loggedIn);
  const { act, busy } = useBookingActions({
    storeId,
    reload,
    onFresh: booking => change(last => ({ ...last, booking })),
  });

  if (!value) {
    return (
      <BookingScreen title="预约详情" onBack={back}>
        {failed && !loading ? (
          <Failure title="预约暂时无法打开" text={failed} onRetry={reload} />
        ) : (
          <Waiting text="正在加载预约" />
        )}
      </BookingScreen>
    );
  }
  const { booking, context } = value;
  return (
    <BookingScreen
      title="预约详情"
      onBack={back}
      onRefresh={reload}
      footer={
        offeredActions(booking).length > 0 && (
          <BookingActions wide booking={booking} disabled={busy !== undefined} onAction={act} />
        )
      }
    >
      <BookingContent booking={booking} storeName={context?.currentStore?.name} />
    </BookingScreen>
  );
}
