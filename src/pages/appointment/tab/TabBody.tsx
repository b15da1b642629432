/*
 * Chooses what stands below the tab's header: a wait, a notice or the schedule. The state of the
 * store is looked at first, then whether sessions were ever read, since only with them can a
 * failure be told in a banner above the schedule.
 */
import type { ReactNode } from 'react';
import { Notice } from '@/components/Notice';
import { Waiting } from '@/components/Waiting';
import { tx } from '@/i18n/tx';
import { FailureBanner } from './FailureBanner';
import type { TabData } from './loadTab';
import type { AppointmentStoreView } from './storeChoice';

interface Props extends Pick<TabData, 'failed' | 'sessions'> {
  view: AppointmentStoreView;
  retry: () => void;
  /** The schedule, shown once there is one. */
  children: ReactNode;
}

export function TabBody({ view, sessions, retry, children, ...props }: Props) {
  if (view === 'loading') return <Waiting text="正在读取门店" />;
  if (view === 'empty') {
    return (
      <Notice
        iconSize={42}
        icon="calendar-days"
        title={tx('暂未开通预约')}
        text={tx('请联系门店工作人员开通预约服务')}
      />
    );
  }
  const failed = props.failed || view === 'error';
  // With nothing to keep in view it must not look like a day without classes.
  if (failed && !sessions) {
    return (
      <Notice
        iconSize={42}
        icon="refresh-cw"
        title={tx('预约安排暂未更新')}
        text={tx('稍后再来看看，或点击刷新获取最新安排')}
        action={tx('刷新')}
        onPress={retry}
      />
    );
  }
  // Only `undefined` means that nothing was read. An empty list is truthy and goes on to the
  // children, which show a schedule without classes.
  if (!sessions) return <Waiting text="正在读取课表" />;
  return (
    <>
      {failed && <FailureBanner onRetry={retry} />}
      {children}
    </>
  );
}
