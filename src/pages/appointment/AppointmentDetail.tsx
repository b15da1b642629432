/*
 * Shows one class session with a single main button whose meaning depends on the member's state.
 * The session with its booking and the member's context are loaded apart; both are joined into
 * records, from which sessionView derives what the page and the footer show. A press then checks
 * in, opens the booking, reads the member again or books, and the hooks for these writes get the
 * reload of the session.
 */
import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { Waiting } from '@/components/Waiting';
import { useBookingActions } from './bookings/useBookingActions';
import { SessionContent } from './session/SessionContent';
import { SessionFooter } from './session/SessionFooter';
import { MEMBER_HINTS, mainButton, sessionView } from './session/sessionView';
import { useBookSession } from './session/useBookSession';
import { useMemberContext } from './session/useMemberContext';
import { useSession } from './session/useSession';
import { resolveStoreId } from './shared/api/replies';
import { givenRecord } from './shared/screen/givenRecord';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useLightNavigationBar } from './shared/screen/useLightNavigationBar';
import { BookingScreen } from './shared/ui/BookingScreen';

export const screenProps = { options: standardOptions('课节详情') };

/** One class session: what it is, and the way to book it, to wait for a place or to check in. */
export default function AppointmentDetail() {
  const navigation = useAppNavigation();
  const params = useParams<'appointment/detail'>();
  const storeId = resolveStoreId(params);
  const sessionId = String(params.sessionId || params.id || '');
  const { loggedIn, ensureLogin } = useAppointmentLogin();
  useLightNavigationBar();
  // The return parameters come from the schedule that opened this page, so going back there
  // restores its mode, day and filters.
  const back = useGoBack(() =>
    navigation.replace('appointment', {
      storeId,
      mode: params.returnMode,
      date: params.returnDate,
      filterCourseId: params.returnCourseId,
      teacherId: params.returnTeacherId,
    }),
  );
  const load = useSession({ storeId, sessionId, loggedIn }, givenRecord(params.initialSession, sessionId));
  const { value, loading, reload, change } = load;
  const { context, member, reload: reloadMember } = useMemberContext(storeId, loggedIn);

  // The member is read again only if that read had failed. The promise returned is that of the
  // session, so whoever waits for the retry does not wait for the member.
  const retry = () => {
    if (member === 'failed') void reloadMember();
    return reload();
  };

  // The empty object stands in until the first value arrives, leaving session and booking
  // undefined instead of making the destructuring throw.
  const { session, booking } = value ?? {};
  // Stays undefined until the session has a value, and view with it; the footer and the refresh
  // depend on that.
  const records = value && { ...value, context, loggedIn };
  const view = records && sessionView(records);
  const userId = context?.currentMember?.userId;
  const { book, submitting } = useBookSession({
    storeId,
    sessionId,
    records,
    userId,
    reload,
    // Puts in the fresh session and keeps the rest of the loaded value, the booking included.
    onFresh: fresh => change(last => ({ ...last, session: fresh })),
  });
  const { act, busy } = useBookingActions({ storeId, reload });

  // The id of the booking comes from the session, so this works even when the booking record
  // itself is not there.
  const openBooking = () =>
    navigation.navigate('appointment/booking', { storeId, bookingId: session?.myBookingId, sessionId });
  // The order matters: a member who may check in also reaches the later branches if tested there.
  // Check-in needs the booking record; without it the press opens the booking, if there is one. A
  // failed member read is repeated before anything is booked, and booking itself waits for
  // ensureLogin.
  const press = () => {
    if (view?.canCheckIn && booking) act('check-in', booking);
    else if (view?.hasMyBooking) openBooking();
    else if (member === 'failed') void reloadMember();
    else if (ensureLogin()) void book();
  };
  // A refresh reads session and member side by side and ends when both have. A running booking
  // action counts as submitting for the main button. The separate link to the booking appears when
  // check-in has taken the main button, since otherwise the press itself opens the booking.
  return (
    <BookingScreen
      title="课节详情"
      onBack={back}
      onRefresh={view && (() => Promise.all([reload(), reloadMember()]))}
      footer={
        session &&
        view && (
          <SessionFooter
            {...mainButton(session, view, { loading, submitting: submitting || busy !== undefined, member })}
            onPress={press}
            onOpenBooking={view.canCheckIn ? openBooking : undefined}
            hint={MEMBER_HINTS[member]}
          />
        )
      }
    >
      <Loaded
        load={{ ...load, reload: retry }}
        placeholder={<Waiting text="正在加载课表" />}
        failedTitle="课次暂时无法打开"
      >
        {records => view && <SessionContent {...records} {...{ view, loggedIn, context, member }} />}
      </Loaded>
    </BookingScreen>
  );
}
