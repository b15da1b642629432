import { type Member, Refusal, type Studio } from '../studio.ts';
import { nowMs } from './clock.ts';

export interface Payment {
  pay_sn: string;
  /** As the app names it when it pays: "goods_buy", "assets_recharge", "member_card_buy", "virtual_order_buy". */
  order_type: string;
  member: Member;
  /** Yuan. */
  amount: number;
  paid: boolean;
  /** Delivers what was bought. */
  onPaid: () => void;
  /** The id of the card that was bought. */
  member_card_user_id?: number;
}

/** What waits to be paid, whatever it is for: the area that sells opens a payment, the cashier settles it. */
export const payments = (_studio: Studio) => {
  const all = new Map<string, Payment>();
  return {
    open(order_type: string, member: Member, amount: number, onPaid: () => void): Payment {
      const pay_sn = `P${nowMs()}${String(all.size).padStart(4, '0')}`;
      const payment: Payment = { pay_sn, order_type, member, amount, onPaid, paid: false };
      all.set(pay_sn, payment);
      return payment;
    },
    find(order_type: unknown, pay_sn: unknown, member: Member): Payment {
      const found = all.get(String(pay_sn));
      if (!found || found.order_type !== order_type || found.member !== member) {
        throw new Refusal(1, '支付单不存在');
      }
      return found;
    },
    settle(payment: Payment) {
      if (payment.paid) throw new Refusal(1, '该订单已支付');
      payment.paid = true;
      payment.onPaid();
    },
  };
};
