import { orderService } from '@/services/order';
import { type ApiResponse, mapResult } from '@/utils/apiResponse';

/** Whether the studio has been paid for the order. */
export const findPaid = async (pay_sn: string): Promise<ApiResponse<boolean>> =>
  mapResult(await orderService.list({ page: 1, rows: 20 }), ({ list }) =>
    list.some(order => order.pay_sn === pay_sn && order.payment_time > 0),
  );
