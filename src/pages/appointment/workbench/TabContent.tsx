/*
 * Chooses what stands under the workbench's tabs and hands each tab its part of the shared data.
 * The lists come from the workbench, the two forms from their own hooks, and presses go up to the
 * parent. Sessions, bookings and adjustments are replaced by the failure when their list is
 * missing, while leave and feedback get it passed in, so that their forms stay.
 */
import { Waiting } from '@/components/Waiting';
import type { AppointmentSession, AppointmentTeacherBooking } from '../shared/api/records';
import { nullableText } from '../shared/rules/texts';
import { Failure } from '../shared/ui/Failure';
import { NoRecords, RecordCard } from './cards';
import { FeedbackTab } from './FeedbackTab';
import { LeaveTab } from './LeaveTab';
import { RosterTab } from './RosterTab';
import { SessionsTab } from './SessionsTab';
import type { useFeedback } from './useFeedback';
import type { useLeave } from './useLeave';
import type { Workbench } from './useWorkbench';
import { adjustmentStateText, adjustmentTypeText, formatRange } from './workbenchTexts';

/**
 * The keys are also the source of TabKey, which is why the array is const: without that the type
 * would widen to string.
 */
export const tabs = [
  { key: 'sessions', title: '课表' },
  { key: 'bookings', title: '预约' },
  { key: 'leave', title: '请假' },
  { key: 'adjustments', title: '调课' },
  { key: 'feedbacks', title: '反馈' },
] as const;

export type TabKey = (typeof tabs)[number]['key'];

interface Props {
  tab: TabKey;
  workbench: Workbench;
  leave: ReturnType<typeof useLeave>;
  feedback: ReturnType<typeof useFeedback>;
  onOpenRoster: (session: AppointmentSession) => void;
  /**
   * Gets the session together with the booking, which the roster itself passes up alone.
   */
  onChooseBooking: (booking: AppointmentTeacherBooking, session: AppointmentSession) => void;
}

/** The active tab. Lists that could not be read yet are not shown as empty. */
export function TabContent({ tab, workbench, leave, feedback, onOpenRoster, onChooseBooking }: Props) {
  const { sessions, adjustments, leaves, feedbacks } = workbench;
  const { timeZone } = workbench.place;
  // One element serves all tabs, so a retry in any of them refreshes the whole workbench.
  const failure = <Failure within onRetry={workbench.refresh} />;
  // There is no default, so a key added to the tabs needs a case here, or the component returns
  // undefined.
  switch (tab) {
    case 'sessions':
      return sessions ? <SessionsTab {...{ sessions, timeZone, onOpenRoster }} /> : failure;
    case 'bookings': {
      if (!sessions) return failure;
      // The checks go from the outside in: no session means nothing to list, and a session without
      // entries is either failed or still loading. The children tell which, and RosterTab shows
      // them only while entries are missing.
      const { session, entries, failed } = workbench.roster;
      if (!session) return <NoRecords title="暂无预约名单" />;
      return (
        <RosterTab
          {...{ session, timeZone, entries }}
          onChoose={booking => onChooseBooking(booking, session)}
        >
          {failed ? failure : <Waiting text="加载中" />}
        </RosterTab>
      );
    }
    case 'leave':
      return <LeaveTab leaves={leaves} failure={failure} timeZone={timeZone} form={leave} />;
    case 'adjustments':
      // Has to stand before the check of the length, as undefined is a failed read and not an
      // empty list.
      if (!adjustments) return failure;
      if (adjustments.length === 0) return <NoRecords title="暂无调课或代课记录" />;
      return adjustments.map(({ id, type, state, proposedStartAt, proposedEndAt, reason }) => (
        <RecordCard
          key={id}
          title={adjustmentTypeText(type)}
          state={adjustmentStateText(state)}
          time={formatRange(proposedStartAt, proposedEndAt, timeZone)}
          text={nullableText(reason)}
        />
      ));
    case 'feedbacks':
      return <FeedbackTab feedbacks={feedbacks} failure={failure} timeZone={timeZone} form={feedback} />;
  }
}
