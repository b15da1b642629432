import { useAppNavigation } from '@/components/navigation';
import { useWrite } from '@/components/useWrite';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

/**
 * Sends a form and goes back once the shop has it; a refused form stays as it is. `hasArrived` tells whether the shop
 * has it though its answer was lost.
 */
export function useSend(
  hasArrived: () => Promise<boolean> = async () => false,
): [send: (write: () => Promise<ApiResponse>) => void, busy: boolean] {
  const navigation = useAppNavigation();
  const [send, busy] = useWrite(async (write: () => Promise<ApiResponse>) => {
    const reply = await write();
    if (!succeeded(reply) && !(await hasArrived())) return toasts.fail(reasonOf(reply));
    toasts.success('提交成功');
    if (navigation.isFocused()) navigation.goBack();
  });
  return [write => void send(write), busy];
}
