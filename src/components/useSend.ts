import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { useAppNavigation } from './navigation';
import { useWrite } from './useWrite';

/** Sends a form and closes its screen once the studio has it; a refused form stays as it is. */
export function useSend(
  onSent: () => void,
): [send: (write: () => Promise<ApiResponse>) => void, busy: boolean] {
  const navigation = useAppNavigation();
  const [send, busy] = useWrite(async (write: () => Promise<ApiResponse>) => {
    const reply = await write();
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
    if (navigation.isFocused()) navigation.goBack();
    onSent();
  });
  return [write => void send(write), busy];
}
