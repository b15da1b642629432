import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { useLatest } from '@/utils/latest';
import { toasts } from '@/utils/toasts';

/** The likes of a list of notes go out one at a time: who taps a heart meanwhile is told so. */
export function useLike<Args extends unknown[]>(write: (...args: Args) => Promise<unknown>) {
  const ensureLogin = useEnsureLogin();
  const [like, busy] = useWrite(write);
  const latest = useLatest(busy);
  return (...args: Args) => {
    if (!ensureLogin()) return;
    if (latest.current) toasts.info('处理中，请稍后');
    else void like(...args);
  };
}
