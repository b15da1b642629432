import type { OrderPayment } from '@/services/buy';
import type { Amount } from '@/services/goodsRecords';
import { type OrderRecord, orderService } from '@/services/order';
import { type ApiResponse, mapResult, succeeded, success } from '@/utils/apiResponse';
import { sendOnce } from '@/utils/sendOnce';

/** The orders that a checkout has led to the cashier. */
const placed = new Set<string>();

const readNewest = () => orderService.list({ page: 1, rows: 20 });

/**
 * Creates an order of this amount, and not a second one when the answer to the first got lost: the member's newest
 * orders tell whether it stands. Phones and browsers repeat a request that breaks off: `onTwin` is told when they have
 * made two orders of one.
 */
export function placeOnce(onTwin: () => void) {
  let send = sendOnce();
  let buyer: number | undefined;
  let earlier: number[] | undefined;

  return async (
    amount: Amount,
    create: () => Promise<ApiResponse<OrderPayment>>,
  ): Promise<ApiResponse<OrderPayment>> => {
    const member = global.appStore?.getState().user.self.id;
    // Another member has orders of their own.
    if (member !== buyer) send = sendOnce();
    buyer = member;

    const isNew = ({ id, pay_sn, amount: cost }: OrderRecord) =>
      !earlier?.includes(id) && !placed.has(pay_sn) && Number(cost) === Number(amount);
    async function write() {
      const before = mapResult(await readNewest(), ({ list }) => list.map(order => order.id));
      earlier = before.result ?? undefined;
      return succeeded(before) ? create() : { ...before, result: null };
    }
    async function find() {
      if (!earlier) return success(undefined);
      return mapResult(await readNewest(), ({ list }) => {
        const order = list.find(isNew);
        return order && { ...order };
      });
    }

    const reply = await send<OrderPayment>(write, find);
    if (succeeded(reply)) {
      placed.add(reply.result.pay_sn);
      void find().then(twin => twin.result && onTwin());
    }
    return reply;
  };
}
