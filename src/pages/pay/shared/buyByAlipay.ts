import type { AlipayReply } from '@/platform/alipay.types';
import type { PaidOrderType } from '@/services/buy';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { changeStored, readStored } from '@/utils/changeStored';
import { type AlipayPayment, payByAlipay, settleAlipay } from './payments';

interface OpenPayment {
  pay_sn: string;
  answer: AlipayReply;
  since: number;
}

type OpenPayments = Record<string, OpenPayment | undefined>;

const KEY = 'openAlipayPayments';
const DAY = 24 * 3600 * 1000;

const asPayments = (stored: unknown): OpenPayments =>
  typeof stored === 'object' && stored !== null ? { ...(stored as OpenPayments) } : {};

const keep = (what: string, payment: OpenPayment | undefined) =>
  changeStored(KEY, stored => ({ ...asPayments(stored), [what]: payment })).catch(() => undefined);

/**
 * Buys something with Alipay: `create` places the order. While it isn't known whether an earlier payment for the same
 * thing has arrived, that one is asked about and no other begins.
 */
export async function buyByAlipay(
  order_type: PaidOrderType,
  id: string | number,
  create: () => Promise<ApiResponse<{ pay_sn: string }>>,
): Promise<AlipayPayment> {
  const what = [global.appStore?.getState().user.self.id, order_type, id].join('_');
  const before = asPayments(await readStored(KEY).catch(() => null))[what];
  if (before && Date.now() - before.since < DAY) {
    const payment = await settleAlipay(order_type, before.pay_sn, before.answer);
    if (!payment.undecided) await keep(what, undefined);
    return payment;
  }

  const order = await create();
  if (!succeeded(order)) return { paid: false, reason: reasonOf(order) };
  const { pay_sn } = order.result;
  const payment = await payByAlipay(order_type, pay_sn);
  if (payment.undecided) await keep(what, { pay_sn, answer: payment.undecided, since: Date.now() });
  return payment;
}
