import type { OrderPayment } from '@/services/buy';
import type { Amount } from '@/services/goodsRecords';
import { orderService } from '@/services/order';
import { type ApiResponse, mapResult, succeeded } from '@/utils/apiResponse';
import { addOnce } from '@/utils/once';

/** The orders that a checkout has led to the cashier. */
const placed = new Set<string>();

/** Creates an order of this amount once. The member's newest orders tell whether it stands. */
export function placeOnce(onTwin: () => void) {
  const add = addOnce(onTwin);

  return async (
    amount: Amount,
    create: () => Promise<ApiResponse<OrderPayment>>,
  ): Promise<ApiResponse<OrderPayment>> => {
    // Another member has orders of their own.
    const member = global.appStore?.getState().user.self.id;
    const reply = await add({ member, amount }, create, async () => {
      // This one joins them before the studio has answered.
      const others = new Set(placed);
      return mapResult(await orderService.list({ page: 1, rows: 20 }), ({ list }) =>
        list
          .filter(order => !others.has(order.pay_sn) && Number(order.amount) === Number(amount))
          .map(order => ({ ...order })),
      );
    });
    if (succeeded(reply)) placed.add(reply.result.pay_sn);
    return reply;
  };
}
