import { alipay } from '@/platform/alipay';
import type { AlipayReply } from '@/platform/alipay.types';
import { wechat } from '@/platform/wechat';
import { buyService, type PaidOrderType } from '@/services/buy';
import { answerOf } from '@/utils/answerOf';
import {
  type ApiResponse,
  CANCELLED,
  failure,
  reasonOf,
  succeeded,
  success,
  UNSURE,
} from '@/utils/apiResponse';
import { sendWechatAuthRequest } from '@/utils/wechatAuth';
import { confirmedPayments } from './confirmed';

/** How a payment ended. When it failed without a reason, the member has been told already. */
export interface Payment {
  paid: boolean;
  reason?: string;
  /** The studio has not let it begin. */
  refused?: boolean;
  /** It may still arrive. */
  unsure?: boolean;
}

export interface AlipayPayment extends Payment {
  /** The membership card that was bought. */
  member_card_user_id?: number;
  /** What Alipay said of a payment that may still arrive. */
  undecided?: AlipayReply;
}

const CALLED_OFF = '已取消';
export const STILL_OPEN = '支付结果还在确认，请稍后查看，不要重复支付';
const UNANSWERED = '没有收到付款结果。如果还没有付款，可以再试一次，不会重复扣款';
const ALIPAY_SOURCE = 2;

/** Money and coins are read again, for every screen that shows them: they may have moved though no answer came. */
export function ended<Ended>(payment: Ended): Ended {
  void global.appStore?.dispatch({ type: 'user/assetsInfo' });
  return payment;
}

const unpaid = (reason?: string) => ended({ paid: false, reason });

export const payByBalance = async (order_type: PaidOrderType, pay_sn: string): Promise<ApiResponse> =>
  ended(await buyService.pay({ order_type, pay_sn, payment_code: 'balance', payment_channel: 'balance' }));

/** A payment as a reply; without a message the member has been told already. */
export const replyOf = ({ paid, unsure, reason = '' }: Payment): ApiResponse =>
  paid ? success(null) : failure(unsure ? UNSURE : CANCELLED, reason);

/** `is_balance` 1 takes what the balance holds first; it is left out where a balance can't pay. */
export async function payByWechat(
  order_type: PaidOrderType,
  pay_sn: string,
  is_balance?: 0 | 1,
): Promise<Payment> {
  const confirmed = confirmedPayments();
  const account = await sendWechatAuthRequest().catch(() => undefined);
  if (!account) return unpaid();
  const reply = await buyService.pay({
    order_type,
    pay_sn,
    payment_code: 'wechat',
    payment_channel: 'wechat_app',
    openid: account.tokenData.openid,
    is_balance,
  });
  if (!succeeded(reply)) return { ...unpaid(reasonOf(reply)), refused: true };
  const content = reply.result?.content;
  if (typeof content !== 'object') return unpaid('没有支付信息');
  const payment = wechat.pay({
    partnerId: content.partnerid,
    prepayId: content.prepayid,
    nonceStr: content.noncestr,
    timeStamp: String(content.timestamp),
    package: content.package,
    sign: content.sign,
  });
  const answer = await answerOf(payment).catch(() => ({ errCode: -1 }));
  if (!answer) return ended({ paid: false, reason: STILL_OPEN, unsure: true });
  if (answer.errCode === 0) {
    await confirmed.keep(pay_sn, {});
    return ended({ paid: true });
  }
  return unpaid(answer.errCode === -2 ? CALLED_OFF : '微信未能完成支付');
}

/** 8000: it is on its way. 6004: Alipay itself knows nothing of it. */
const ALIPAY = { open: ['9000', '8000'], unknown: '6004', cancelled: '6001' };
const NO_ANSWER: AlipayReply = { resultStatus: ALIPAY.unknown, memo: '', result: '' };
/** How often the studio is asked about a payment that Alipay does not call off. */
const ASKED = 5;
const PAUSE = 1500;

/** Asks the studio, which has the last word, whether a payment with Alipay has arrived. */
export async function askAboutAlipay(
  order_type: PaidOrderType,
  pay_sn: string,
  { answer = NO_ANSWER, times = 1 }: { answer?: AlipayReply; times?: number } = {},
): Promise<ApiResponse<AlipayPayment>> {
  const told = await buyService.alipaySync({
    order_type,
    pay_sn,
    source: ALIPAY_SOURCE,
    alipay_result: answer,
  });
  if (times <= 1 || (succeeded(told) && told.result.paid)) return told;
  await new Promise(done => setTimeout(done, PAUSE));
  return askAboutAlipay(order_type, pay_sn, { answer, times: times - 1 });
}

/** Pays an order with Alipay. */
export async function payByAlipay(order_type: PaidOrderType, pay_sn: string): Promise<AlipayPayment> {
  const reply = await buyService.pay({
    order_type,
    pay_sn,
    payment_code: 'alipay',
    payment_channel: 'alipay_app',
    source: ALIPAY_SOURCE,
  });
  if (!succeeded(reply)) return unpaid(reasonOf(reply));
  const content = reply.result?.content;
  if (typeof content !== 'string') return unpaid('没有支付信息');
  const said = await answerOf(alipay.pay(content)).catch(() => null);
  if (said === null) return unpaid('无法打开支付宝');
  const answer = said?.resultStatus === ALIPAY.unknown ? undefined : said;
  const isOpen = !answer || ALIPAY.open.includes(answer.resultStatus);
  const told = await askAboutAlipay(order_type, pay_sn, { answer, times: isOpen ? ASKED : 1 });
  if (succeeded(told) && told.result.paid) return ended(told.result);
  if (!answer) return ended({ paid: false, reason: UNANSWERED, unsure: true });
  if (isOpen) return ended({ paid: false, reason: STILL_OPEN, unsure: true, undecided: answer });
  return unpaid(answer.resultStatus === ALIPAY.cancelled ? CALLED_OFF : '支付宝未能完成支付');
}
