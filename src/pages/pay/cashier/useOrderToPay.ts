import { useEffect } from 'react';
import { useLoad } from '@/components/useLoad';
import { useTime } from '@/components/useTime';
import { type OrderRecord, orderService } from '@/services/order';
import { type ApiResponse, mapResult, succeeded } from '@/utils/apiResponse';

/** The order that is paid under this number, while it is among the member's newest. */
const findOrder = async (pay_sn: string): Promise<ApiResponse<OrderRecord | null>> =>
  mapResult(
    await orderService.list({ page: 1, rows: 20 }),
    ({ list }) => list.find(order => order.pay_sn === pay_sn) ?? null,
  );

/** The order at the cashier as the studio tells it: read anew when the cashier comes back and when the time to pay has passed. */
export function useOrderToPay(pay_sn: string) {
  const load = useLoad(() => findOrder(pay_sn), {
    subject: pay_sn,
    initial: null,
    onReturn: true,
    quiet: true,
  });
  const { value: order, reload, change } = load;
  const deadline = order?.extend_order_points_exchange?.payable_time;
  const isLate = useTime(now => deadline !== undefined && now >= deadline * 1000);
  useEffect(() => {
    if (isLate) void reload();
  }, [isLate, reload]);
  return {
    /** What the shop asks for now, where it has set another amount. */
    revised: order?.is_revise === 1 ? order.revise_amount : undefined,
    /** It can't be paid any more. */
    isOver: Boolean(order && !order.if_pay && !(order.payment_time > 0)),
    /** Asks whether the studio has been paid. */
    async findPaid(): Promise<ApiResponse<boolean>> {
      const reply = await findOrder(pay_sn);
      if (succeeded(reply)) change(() => reply.result);
      return mapResult(reply, found => Number(found?.payment_time) > 0);
    },
  };
}
