import { isConfirmed } from '@/pages/pay/shared/confirmed';
import { type OrderRecord, orderService } from '@/services/order';
import { succeeded } from '@/utils/apiResponse';

/** An order that WeChat has been paid for is not to be paid again while the studio hasn't heard of it. */
const withPayment = async (order: OrderRecord): Promise<OrderRecord> =>
  order.if_pay && (await isConfirmed(order.pay_sn))
    ? { ...order, if_pay: 0, if_cancel: 0, isConfirming: true }
    : order;

export const listOrders: typeof orderService.list = async (query, options) => {
  const reply = await orderService.list(query, options);
  if (!succeeded(reply)) return reply;
  const list = await Promise.all(reply.result.list.map(withPayment));
  return { ...reply, result: { ...reply.result, list } };
};

export const readOrder: typeof orderService.info = async (query, options) => {
  const reply = await orderService.info(query, options);
  if (!succeeded(reply)) return reply;
  return { ...reply, result: { ...reply.result, info: await withPayment(reply.result.info) } };
};
