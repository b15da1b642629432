import type { AlipayReply } from '@/platform/alipay.types';
import type { PaidOrderType } from '@/services/buy';
import { type ApiResponse, NO_REPLY, reasonOf, succeeded, success } from '@/utils/apiResponse';
import { openPayments } from './openPayments';
import { type AlipayPayment, askAboutAlipay, ended, payByAlipay, STILL_OPEN } from './payments';

/** `answer` is what Alipay has said of it, if anything. */
const openAlipayPayments = openPayments<{ pay_sn: string; answer?: AlipayReply }>('openAlipayPayments');

/**
 * Buys something with Alipay: `create` places the order. Where the end of an earlier payment for the same thing isn't
 * known, the studio is asked, and then the same payment is opened again, which Alipay takes only once.
 */
export async function buyByAlipay(
  order_type: PaidOrderType,
  id: string | number,
  create: () => Promise<ApiResponse<{ pay_sn: string }>>,
): Promise<AlipayPayment> {
  const open = openAlipayPayments();
  const what = `${order_type}_${id}`;
  const before = await open.find(what);
  if (before) {
    const told = await askAboutAlipay(order_type, before.pay_sn, before);
    if (succeeded(told) && told.result.paid) {
      await open.keep(what, undefined);
      return ended(told.result);
    }
    if (before.answer || told.code === NO_REPLY) return { paid: false, reason: STILL_OPEN, unsure: true };
  }

  const order = before ? success(before) : await create();
  if (!succeeded(order)) return { paid: false, reason: reasonOf(order) };
  const { pay_sn } = order.result;
  // The phone may end the app while the member pays.
  await open.keep(what, { pay_sn });
  const payment = await payByAlipay(order_type, pay_sn);
  await open.keep(what, payment.unsure ? { pay_sn, answer: payment.undecided } : undefined);
  return payment;
}
