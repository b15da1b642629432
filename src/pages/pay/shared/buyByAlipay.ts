import type { AlipayReply } from '@/platform/alipay.types';
import type { PaidOrderType } from '@/services/buy';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { openPayments } from './openPayments';
import { type AlipayPayment, payByAlipay, settleAlipay } from './payments';

const open = openPayments<{ pay_sn: string; answer: AlipayReply }>('openAlipayPayments');

/**
 * Buys something with Alipay: `create` places the order. While it isn't known whether an earlier payment for the same
 * thing has arrived, that one is asked about and no other begins.
 */
export async function buyByAlipay(
  order_type: PaidOrderType,
  id: string | number,
  create: () => Promise<ApiResponse<{ pay_sn: string }>>,
): Promise<AlipayPayment> {
  const what = `${order_type}_${id}`;
  const before = await open.find(what);
  if (before) {
    const payment = await settleAlipay(order_type, before.pay_sn, before.answer);
    if (!payment.undecided) await open.keep(what, undefined);
    return payment;
  }

  const order = await create();
  if (!succeeded(order)) return { paid: false, reason: reasonOf(order) };
  const { pay_sn } = order.result;
  const payment = await payByAlipay(order_type, pay_sn);
  if (payment.undecided) await open.keep(what, { pay_sn, answer: payment.undecided });
  return payment;
}
