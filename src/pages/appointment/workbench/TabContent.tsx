import type { AppointmentSession, AppointmentTeacherBooking } from '../shared/api/records';
import { nullableText } from '../shared/rules/texts';
import { Failure } from '../shared/ui/LoadState';
import { FeedbackTab } from './FeedbackTab';
import { LeaveTab } from './LeaveTab';
import { EmptyState, RecordCard } from './parts';
import { RosterTab } from './RosterTab';
import { SessionsTab } from './SessionsTab';
import type { useFeedback } from './useFeedback';
import type { useLeave } from './useLeave';
import type { Workbench } from './useWorkbench';
import { adjustmentStateText, adjustmentTypeText, formatRange, sessionName } from './workbenchTexts';

export const tabs = [
  { key: 'sessions', text: '课表' },
  { key: 'bookings', text: '预约' },
  { key: 'leave', text: '请假' },
  { key: 'adjustments', text: '调课' },
  { key: 'feedbacks', text: '反馈' },
] as const;

export type TabKey = (typeof tabs)[number]['key'];

interface Props {
  tab: TabKey;
  workbench: Workbench;
  leave: ReturnType<typeof useLeave>;
  feedback: ReturnType<typeof useFeedback>;
  onOpenRoster: (session: AppointmentSession) => void;
  onChooseBooking: (booking: AppointmentTeacherBooking) => void;
}

/** The active tab. Lists that could not be read yet are not shown as empty. */
export function TabContent({ tab, workbench, leave, feedback, onOpenRoster, onChooseBooking }: Props) {
  const { sessions, roster, adjustments, leaves, feedbacks } = workbench;
  const { timeZone } = workbench.place;
  const failure = <Failure within onRetry={workbench.load} />;
  switch (tab) {
    case 'sessions':
      return sessions ? <SessionsTab {...{ sessions, timeZone, onOpenRoster }} /> : failure;
    case 'bookings': {
      if (!roster) return failure;
      const title = sessions?.find(({ id }) => id === roster.sessionId);
      return (
        <RosterTab
          title={sessionName(title, '预约名单')}
          entries={roster.entries}
          onChoose={onChooseBooking}
        />
      );
    }
    case 'leave':
      return <LeaveTab leaves={leaves} failure={failure} timeZone={timeZone} form={leave} />;
    case 'adjustments':
      if (!adjustments) return failure;
      if (adjustments.length === 0) return <EmptyState title="暂无调课或代课记录" />;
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
      return (
        <FeedbackTab
          feedbacks={feedbacks}
          failure={failure}
          sessions={sessions ?? []}
          timeZone={timeZone}
          form={feedback}
        />
      );
  }
}
