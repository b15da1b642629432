/*
 * Asks the service for a tracking address and opens it in the web view, or shows the reason when
 * it is refused.
 */
import { useAppNavigation } from '@/components/navigation';
import { useWrite } from '@/components/useWrite';
import { orderService } from '@/services/order';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

/** Opens the carrier's page of an order or of one of its parcels. */
export function useLogistics() {
  const navigation = useAppNavigation();
  const [open] = useWrite(async (sent: Parameters<typeof orderService.logistics>[0]) => {
    const reply = await orderService.logistics(sent);
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
    // The answer may come after the member has moved on; a page must not open over another screen
    // then.
    if (navigation.isFocused()) navigation.navigate('webView', { url: reply.result.url, title: '物流信息' });
  });
  return open;
}
