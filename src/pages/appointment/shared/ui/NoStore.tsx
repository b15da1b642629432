import type { IconName } from '@/components/icons/LucideIcon';
import { Notice } from '@/components/Notice';
import { Failure } from './Failure';

interface Props {
  icon: IconName;
  /** It is not known whether there is one. */
  failed: boolean;
  onRetry: () => void;
}

/** In place of a member's screen where no store is meant. */
export const NoStore = ({ icon, failed, onRetry }: Props) =>
  failed ? <Failure onRetry={onRetry} /> : <Notice icon={icon} iconSize={42} title="暂无可预约门店" />;
