import type { OrderPayment } from '@/services/buy';
import type { Amount } from '@/services/goodsRecords';
import { orderService } from '@/services/order';
import { type ApiResponse, NO_REPLY, succeeded } from '@/utils/apiResponse';

/** The orders that a checkout has led to the cashier. */
const placed = new Set<string>();

/**
 * Creates an order of this amount, and not a second one when the answer to the first got lost: the member's newest
 * orders tell whether it stands.
 */
export function placeOnce() {
  let buyer: number | undefined;
  let newest: number | undefined;
  let unsure = false;

  /** The order that has come since, or nothing. */
  async function look(amount: Amount): Promise<ApiResponse<OrderPayment>> {
    const reply = await orderService.list({ page: 1, rows: 20 });
    if (!succeeded(reply)) return { ...reply, result: null };
    const { list } = reply.result;
    const known = list.findIndex(order => order.id === newest);
    const since = known < 0 ? list : list.slice(0, known);
    const found = since.find(
      order => unsure && !placed.has(order.pay_sn) && Number(order.amount) === Number(amount),
    );
    newest = list[0]?.id;
    return { ...reply, result: found ? { ...found } : null };
  }

  async function placeNew(
    amount: Amount,
    create: () => Promise<ApiResponse<OrderPayment>>,
  ): Promise<ApiResponse<OrderPayment>> {
    const member = global.appStore?.getState().user.self.id;
    // Another member has orders of their own.
    if (member !== buyer) unsure = false;
    buyer = member;
    const before = await look(amount);
    if (!succeeded(before) || before.result) return before;
    const reply = await create();
    // Also a refusal can mean that it stands: phones and browsers repeat a request that got no answer by themselves.
    unsure = !succeeded(reply);
    if (!unsure) return reply;
    const after = await look(amount);
    if (after.result) return after;
    unsure = !succeeded(after) || reply.code === NO_REPLY;
    return reply;
  }

  return async (...order: Parameters<typeof placeNew>) => {
    const reply = await placeNew(...order);
    if (succeeded(reply)) placed.add(reply.result.pay_sn);
    return reply;
  };
}
