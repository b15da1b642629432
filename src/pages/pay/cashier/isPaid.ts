import { orderService } from '@/services/order';
import { succeeded } from '@/utils/apiResponse';

/** Whether the studio has been paid for the order. */
export async function isPaid(pay_sn: string): Promise<boolean> {
  const reply = await orderService.list({ page: 1, rows: 20 });
  const order = succeeded(reply) ? reply.result.list.find(one => one.pay_sn === pay_sn) : undefined;
  return order !== undefined && order.payment_time > 0;
}
