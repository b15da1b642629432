import type { OrderPayment } from '@/services/buy';
import { orderService } from '@/services/order';
import { type ApiResponse, NO_REPLY, succeeded } from '@/utils/apiResponse';

/**
 * Creates an order, and not a second one when the answer to the first got lost: the member's newest order tells
 * whether it stands.
 */
export function placeOnce() {
  let buyer: number | undefined;
  let newest: number | undefined;
  let unsure = false;

  /** The order that has come since, or nothing. */
  async function look(): Promise<ApiResponse<OrderPayment>> {
    const reply = await orderService.list({ page: 1, rows: 1 });
    if (!succeeded(reply)) return { ...reply, result: null };
    const order = reply.result.list[0];
    const isNew = unsure && order !== undefined && order.id !== newest;
    newest = order?.id;
    return { ...reply, result: isNew ? { ...order } : null };
  }

  return async (create: () => Promise<ApiResponse<OrderPayment>>): Promise<ApiResponse<OrderPayment>> => {
    const member = global.appStore?.getState().user.self.id;
    // Another member has orders of their own.
    if (member !== buyer) unsure = false;
    buyer = member;
    const before = await look();
    if (!succeeded(before) || before.result) return before;
    const reply = await create();
    // Also a refusal can mean that it stands: phones and browsers repeat a request that got no answer by themselves.
    unsure = !succeeded(reply);
    if (!unsure) return reply;
    const after = await look();
    if (after.result) return after;
    unsure = !succeeded(after) || reply.code === NO_REPLY;
    return reply;
  };
}
