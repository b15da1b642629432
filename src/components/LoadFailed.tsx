import { Notice, type NoticeProps } from './Notice';

interface Props extends Partial<NoticeProps> {
  reason: string;
  onRetry: () => unknown;
}

/** In place of what could not be loaded, with the reason and a way to try again. */
export const LoadFailed = ({ reason, onRetry, ...notice }: Props) => (
  <Notice icon="cloud-off" title={reason} action="重新加载" onPress={() => void onRetry()} {...notice} />
);
