import { alipay } from '@/platform/alipay';
import type { AlipayReply } from '@/platform/alipay.types';
import { wechat } from '@/platform/wechat';
import { buyService, type PaidOrderType } from '@/services/buy';
import { answerOf } from '@/utils/answerOf';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { sendWechatAuthRequest } from '@/utils/wechatAuth';

/** How a payment ended. When it failed without a reason, the member has been told already. */
export interface Payment {
  paid: boolean;
  reason?: string;
  /** It may still arrive. */
  unsure?: boolean;
}

export interface AlipayPayment extends Payment {
  /** The membership card that was bought. */
  member_card_user_id?: number;
  /** What Alipay said of a payment that may still arrive. */
  undecided?: AlipayReply;
}

const CANCELLED = '已取消';
const UNSURE = '支付结果还在确认，请稍后查看，不要重复支付';
const ALIPAY_SOURCE = 2;

/** Money and coins are read again, for every screen that shows them: they may have moved though no answer came. */
export function ended<Ended>(payment: Ended): Ended {
  void global.appStore?.dispatch({ type: 'user/assetsInfo' });
  return payment;
}

const paid = () => ended({ paid: true });
const unpaid = (reason?: string) => ended({ paid: false, reason });

export async function payByBalance(order_type: PaidOrderType, pay_sn: string): Promise<Payment> {
  const reply = await buyService.pay({
    order_type,
    pay_sn,
    payment_code: 'balance',
    payment_channel: 'balance',
  });
  return succeeded(reply) ? paid() : unpaid(reasonOf(reply));
}

/** `is_balance` 1 takes what the balance holds first; it is left out where a balance can't pay. */
export async function payByWechat(
  order_type: PaidOrderType,
  pay_sn: string,
  is_balance?: 0 | 1,
): Promise<Payment> {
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
  if (!succeeded(reply)) return unpaid(reasonOf(reply));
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
  if (!answer) return ended({ paid: false, reason: UNSURE, unsure: true });
  if (answer.errCode === 0) return paid();
  return unpaid(answer.errCode === -2 ? CANCELLED : '微信未能完成支付');
}

/** 8000 and 6004: Alipay itself doesn't know yet. */
const UNKNOWN = '6004';
const ALIPAY = { open: ['9000', '8000', UNKNOWN], cancelled: '6001' };
/** How often the studio is asked about a payment that Alipay does not call off. */
const ASKED = 5;
const PAUSE = 1500;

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
  const answer = await answerOf(alipay.pay(content)).catch(() => null);
  return answer === null
    ? unpaid('无法打开支付宝')
    : settleAlipay(order_type, pay_sn, answer ?? { resultStatus: UNKNOWN, memo: '', result: '' });
}

/** Asks the studio, which has the last word, what has become of a payment that Alipay has answered. */
export async function settleAlipay(
  order_type: PaidOrderType,
  pay_sn: string,
  alipay_result: AlipayReply,
): Promise<AlipayPayment> {
  const isOpen = ALIPAY.open.includes(alipay_result.resultStatus);
  for (let left = isOpen ? ASKED : 1; left > 0; left -= 1) {
    const told = await buyService.alipaySync({
      order_type,
      pay_sn,
      source: ALIPAY_SOURCE,
      alipay_result,
    });
    if (succeeded(told) && told.result.paid) {
      return ended({ paid: true, member_card_user_id: told.result.member_card_user_id });
    }
    if (left > 1) await new Promise(done => setTimeout(done, PAUSE));
  }
  if (isOpen) {
    return ended({ paid: false, reason: UNSURE, unsure: true, undecided: alipay_result });
  }
  return unpaid(alipay_result.resultStatus === ALIPAY.cancelled ? CANCELLED : '支付宝未能完成支付');
}
