import { type OrderRecord, orderService } from '@/services/order';
import { type ApiResponse, mapResult } from '@/utils/apiResponse';

/** The order that is paid under this number, while it is among the member's newest. */
export const findOrder = async (pay_sn: string): Promise<ApiResponse<OrderRecord | undefined>> =>
  mapResult(await orderService.list({ page: 1, rows: 20 }), ({ list }) =>
    list.find(order => order.pay_sn === pay_sn),
  );

/** Whether the studio has been paid for the order. */
export const findPaid = async (pay_sn: string): Promise<ApiResponse<boolean>> =>
  mapResult(await findOrder(pay_sn), order => Number(order?.payment_time) > 0);
