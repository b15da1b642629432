import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { Waiting } from '@/components/Waiting';
import { tx } from '@/i18n/tx';
import { useBookingActions } from './bookings/useBookingActions';
import { SessionContent } from './session/SessionContent';
import { mainButton, sessionView } from './session/sessionView';
import { useBookSession } from './session/useBookSession';
import { useMemberContext } from './session/useMemberContext';
import { useSession } from './session/useSession';
import type { AppointmentSession } from './shared/api/records';
import { resolveStoreId } from './shared/api/replies';
import { givenRecord } from './shared/screen/givenRecord';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { useBackKey } from './shared/screen/useBackKey';
import { useLightNavigationBar } from './shared/screen/useLightNavigationBar';
import { BookingScreen } from './shared/ui/BookingScreen';
import { BODY } from './shared/ui/colors';
import { Failure } from './shared/ui/Failure';

export const screenProps = { options: standardOptions('课节详情') };

/** One class session: what it is, and the way to book it, to wait for a place or to check in. */
export default function AppointmentDetail() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'appointment/detail'>();
  const storeId = resolveStoreId(params);
  const sessionId = String(params.sessionId || params.id || '');
  const { loggedIn, ensureLogin } = useAppointmentLogin();
  useLightNavigationBar();
  const back = useGoBack(() =>
    navigation.replace('appointment', {
      storeId,
      mode: params.returnMode,
      date: params.returnDate,
      filterCourseId: params.returnCourseId,
      teacherId: params.returnTeacherId,
    }),
  );
  useBackKey(back);
  // Another member, or none, starts with nothing of the one before.
  return (
    <Session
      key={`${loggedIn} ${storeId} ${sessionId}`}
      {...{ storeId, sessionId, loggedIn, ensureLogin, back }}
      initial={givenRecord(params.initialSession, sessionId)}
    />
  );
}

interface Props {
  storeId: string;
  sessionId: string;
  loggedIn: boolean;
  ensureLogin: () => boolean;
  back: () => void;
  initial?: AppointmentSession;
}

function Session({ storeId, sessionId, loggedIn, ensureLogin, back, initial }: Props) {
  const navigation = useAppNavigation();
  const { value, failed, loading, reload } = useSession({ storeId, sessionId, loggedIn }, initial);
  const { context, member, reload: reloadMember } = useMemberContext(storeId, loggedIn);

  const { session, booking } = value ?? {};
  const view = value && sessionView({ ...value, context, loggedIn });
  const userId = context?.currentMember?.userId;
  const { book, submitting } = useBookSession({ storeId, sessionId, session, view, userId, reload });
  const { act, busy } = useBookingActions({ storeId, reload });

  if (!session || !view) {
    return (
      <BookingScreen title="课节详情" onBack={back}>
        {failed && !loading ? (
          <Failure title="课次暂时无法打开" text={failed} onRetry={reload} />
        ) : (
          <Waiting text="正在加载课表" />
        )}
      </BookingScreen>
    );
  }

  const openBooking = () =>
    navigation.navigate('appointment/booking', { storeId, bookingId: session.myBookingId, sessionId });
  const { label, disabled } = mainButton(session, view, {
    loading,
    submitting: submitting || busy !== undefined,
    member,
  });
  const press = () => {
    if (view.canCheckIn && booking) act('check-in', booking);
    else if (view.hasMyBooking) openBooking();
    else if (ensureLogin()) void book();
  };
  return (
    <BookingScreen
      title="课节详情"
      onBack={back}
      onRefresh={() => Promise.all([reload(), reloadMember()])}
      footer={
        <View style={styles.footer}>
          {view.canCheckIn && (
            <Text accessibilityRole="link" onPress={openBooking} style={styles.link}>
              查看预约与取消规则
            </Text>
          )}
          {member === 'missing' && <Text style={styles.hint}>请联系门店工作人员开通预约服务</Text>}
          <MainButton label={tx(label)} disabled={disabled} onPress={press} />
        </View>
      }
    >
      <SessionContent {...{ session, view, booking, loggedIn, context, member }} />
    </BookingScreen>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 10 },
  link: {
    paddingVertical: 4,
    color: BODY,
    fontSize: 14,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  hint: { color: '#B45309', fontSize: 13, textAlign: 'center' },
});
