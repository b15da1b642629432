/*
 * Gives teachers a workbench with tabs for their sessions, the roster, leave and feedback.
 * useWorkbench holds what is read for the store, and the two forms are built on it. Choosing a
 * session opens its roster, and choosing a booking there moves on to the feedback form, so a step
 * in one tab prepares the next before it is shown.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { Notice } from '@/components/Notice';
import { useGoBack, useParams } from '@/components/navigation';
import type { FrameScroll } from '@/components/ScreenFrame';
import { SignInNotice } from '@/components/SignInNotice';
import { standardOptions } from '@/components/screenOptions';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { Waiting } from '@/components/Waiting';
import type { AppointmentSession, AppointmentTeacherBooking } from './shared/api/records';
import { resolveStoreId } from './shared/api/replies';
import { useAppointmentLogin } from './shared/screen/useAppointmentLogin';
import { BookingScreen } from './shared/ui/BookingScreen';
import { Failure } from './shared/ui/Failure';
import { NavAction } from './shared/ui/NavAction';
import { APPOINTMENT_PAGE_BACKGROUND } from './shared/ui/pageStyle';
import { TabContent, type TabKey, tabs } from './workbench/TabContent';
import { TeacherCard } from './workbench/TeacherCard';
import { useFeedback } from './workbench/useFeedback';
import { useLeave } from './workbench/useLeave';
import { useWorkbench } from './workbench/useWorkbench';

export const screenProps = { options: standardOptions('老师工作台') };

/** A teacher's classes and rosters, and the forms for leave and feedback. */
export default function AppointmentTeacherScreen() {
  const goBack = useGoBack();
  const { loggedIn } = useAppointmentLogin();
  const workbench = useWorkbench(resolveStoreId(useParams<'appointment/teacher'>()), loggedIn);
  const { context, loading, refresh, roster } = workbench;

  const { id, name } = context?.currentTeacher ?? {};
  // Undefined means an account without a teacher. For a teacher the id is preferred and the name
  // stands in for it; with neither, the result is an empty string, not undefined.
  const teacher = context?.hasTeacher ? String(id || name || '') : undefined;
  // Both forms are held by the screen rather than by their tabs, so changing tabs does not discard
  // what they keep.
  const leave = useLeave(workbench, teacher);
  const feedback = useFeedback(workbench, teacher);
  // One question covers both forms: something unsent or a running write in either is enough.
  useAskBeforeLeaving(feedback.unsent || leave.unsent, feedback.busy || leave.busy);

  const scroll = useRef<FrameScroll>(null);
  const [tab, setTab] = useState<TabKey>('sessions');
  // The tabs share one scroll view, so a new tab would otherwise open at the depth where the last
  // one was left. The jump is not animated because the content changes at the same moment.
  const show = (next: TabKey) => {
    setTab(next);
    scroll.current?.scrollTo({ y: 0, animated: false });
  };
  // The roster is opened for the session before the tab is shown, so the tab does not appear with
  // an earlier choice.
  const showRoster = ({ id }: AppointmentSession) => {
    roster.open(id);
    show('bookings');
  };
  const chooseBooking = (booking: AppointmentTeacherBooking, session: AppointmentSession) => {
    feedback.choose(booking, session);
    show('feedbacks');
  };

  // The order of the checks carries their meaning. An undefined context counts as a failed read
  // only because loading has been ruled out before. A context that was read but has no teacher
  // gets a notice without a retry, since reading again is not what is needed there.
  const content = () => {
    if (!loggedIn) return <SignInNotice within />;
    if (loading) return <Waiting text="加载中" />;
    if (context === undefined) return <Failure within onRetry={refresh} />;
    if (!context?.hasTeacher)
      return <Notice within icon="inbox" iconSize={30} title="当前账号还没有绑定老师身份" />;
    return (
      <TabContent
        {...{ tab, workbench, leave, feedback }}
        onOpenRoster={showRoster}
        onChooseBooking={chooseBooking}
      />
    );
  };
  // The sticky index counts the children: the card is 0 and the tabs are 1. A child added before
  // the tabs would shift it and pin the wrong one. The card gets no context without a login, so a
  // teacher's details do not remain after signing out.
  return (
    <BookingScreen
      title="老师工作台"
      onBack={goBack}
      right={<NavAction icon="refresh-cw" label="刷新老师工作台" onPress={() => loggedIn && refresh()} />}
      scrollRef={scroll}
      stickyHeaderIndices={[1]}
    >
      <TeacherCard context={loggedIn ? context : undefined} storeName={workbench.place.name} />
      <View style={styles.tabs}>
        <Chips choices={tabs} current={tab} onChoose={show} />
      </View>
      <View style={styles.content}>{content()}</View>
    </BookingScreen>
  );
}

/**
 * The tabs need a background of their own because the content scrolls beneath them while they are
 * pinned.
 */
const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: APPOINTMENT_PAGE_BACKGROUND },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 16 },
});
