/*
 * Takes a cart through checkout: it prices the chosen lines, places the order and collects the
 * payment. `calculate` and `create` both start from `wanted`, so the quote and the order follow
 * the same pricing. Paying first looks the payment up with `due`, and each way of paying that
 * completes ends in `settle`. Orders and payments are separate records, joined by the payment
 * object that an order holds.
 */
import { now } from '../data/clock.ts';
import { type Payment, payments } from '../data/payments.ts';
import { carts } from '../data/shop/carts.ts';
import { placeOrder } from '../data/shop/checkout.ts';
import { coupons } from '../data/shop/coupons.ts';
import { orders, UNPAID } from '../data/shop/orders.ts';
import { freightFields, priceCart } from '../data/shop/pricing.ts';
import { money } from '../data/shop/values.ts';
import { wallets } from '../data/wallets.ts';
import { wechatAccounts } from '../data/wechatAccounts.ts';
import { type Area, type Call, idList, type Member, Refusal, text } from '../studio.ts';

const buy: Area = studio => {
  const cart = studio.use(carts);
  const shop = studio.use(orders);
  const pay = studio.use(payments);

  function wanted({ data, member }: Call) {
    const buyer = member();
    const ids = idList(data.cart_ids);
    const lines = cart.of(buyer).filter(line => ids.includes(line.id));
    // Fewer lines than ids means that a chosen line has left the cart. With 3 ids and 2 lines
    // left, the whole request is refused rather than priced without the third.
    if (lines.length === 0 || lines.length < ids.length) throw new Refusal(1, '购物车商品已变化，请重新选择');
    // 0 stands for no coupon.
    const couponId = Number(data.coupon_user_id ?? 0);
    const coupon = studio
      .use(coupons)
      .of(buyer)
      .find(one => one.id === couponId);
    const bill = priceCart(studio, buyer, lines, { coupon, withCoins: Number(data.exchange_state) === 1 });
    // Covers both a coupon that the buyer doesn't have and one that takes nothing off this bill.
    if (couponId && !bill.discount.coupon) throw new Refusal(1, '该优惠券不可用');
    return { buyer, lines, coupon, bill };
  }

  function calculate(call: Call) {
    const { bill } = wanted(call);
    const { member, reward, coupon, points } = bill.discount;
    return {
      goods_amount: money(bill.goods),
      ...freightFields(bill),
      pay_amount: money(bill.pay),
      discount: {
        member_amount: money(member),
        reward_amount_list: reward.map(amount => ({ reward_amount: money(amount) })),
        coupon_amount: money(coupon),
        points_amount: money(points),
      },
    };
  }

  function create(call: Call) {
    const { buyer, lines, coupon, bill } = wanted(call);
    const order = placeOrder(studio, call, {
      activity: 0,
      lines: lines.map(({ sku, num }) => ({ sku, num, price: sku.price })),
      bill,
      // Frees the coupon again when the order is canceled.
      onCancel: () => {
        if (coupon) coupon.used = false;
      },
    });
    // Marked only once the order is placed, so a failure in `placeOrder` leaves both the coupon
    // and the cart as they were.
    if (coupon) coupon.used = true;
    cart.remove(buyer, line => lines.includes(line));
    return order;
  }

  /** What is to be paid, unless it is an order that can no longer be paid. */
  function due(member: Member, { order_type, pay_sn }: Record<string, unknown>): Payment {
    const payment = pay.find(order_type, pay_sn, member);
    if (payment.paid) throw new Refusal(1, '该订单已支付');
    // Not every payment has an order: a recharge has none, and it passes.
    const order = shop.of(member).find(one => one.payment === payment);
    if (order && order.state !== UNPAID) throw new Refusal(1, '订单已取消或已超时');
    return payment;
  }

  /** Pays with as much of the balance as is asked for and there, and with `payment_code` for the rest. */
  function settle(member: Member, payment: Payment, payment_code: string, fromBalance: number) {
    if (fromBalance > 0) studio.use(wallets)(member).addMoney(-fromBalance, '商城订单支付');
    // The order keeps how it was paid and how much came from the balance. For a payment without an
    // order this is skipped.
    const order = shop.of(member).find(one => one.payment === payment);
    if (order) Object.assign(order, { payment_code, fromBalance });
    pay.settle(payment);
  }

  return {
    'POST /server/buy/calculate': calculate,
    'POST /server/buy/create': create,
    'POST /server/buy/pay': ({ data, member }) => {
      const payer = member();
      const payment = due(payer, data);
      const { balance } = studio.use(wallets)(payer);
      if (data.payment_code === 'balance') {
        if (data.order_type === 'assets_recharge') throw new Refusal(1, '充值不能使用余额支付');
        return settle(payer, payment, 'balance', payment.amount);
      }
      if (data.payment_code === 'alipay') return { content: `app_id=studio&out_trade_no=${payment.pay_sn}` };
      if (data.payment_code !== 'wechat' || !text(data.openid)) throw new Refusal(1, '请选择支付方式');
      // The part that the balance covers: a balance of 30 towards 100 gives 30, and a balance of
      // 150 gives 100. Without `is_balance` it is 0.
      const share = Number(data.is_balance) === 1 ? Math.min(balance, payment.amount) : 0;
      const prepayid = `wx${payment.pay_sn}`;
      // Nothing is taken yet. The share leaves the balance only when the WeChat payment comes
      // through, and the `paid` check keeps a payment settled meanwhile from being charged twice.
      studio.use(wechatAccounts).awaitPayment(prepayid, () => {
        if (!payment.paid) settle(payer, payment, 'wechat_app', share);
      });
      return {
        content: {
          partnerid: '1900000000',
          prepayid,
          noncestr: payment.pay_sn,
          timestamp: String(now()),
          package: 'Sign=WXPay',
          sign: 'STUDIO',
        },
      };
    },
    'POST /server/buy/alipaySync': ({ data, member }) => {
      const payer = member();
      const payment = pay.find(data.order_type, data.pay_sn, payer);
      const { resultStatus } = (data.alipay_result ?? {}) as { resultStatus?: unknown };
      // A repeated sync finds the payment already paid and settles nothing.
      if (!payment.paid && text(resultStatus) === '9000') settle(payer, payment, 'alipay', 0);
      // Read after `settle`, so that the answer shows the payment as it is now.
      const { paid, member_card_user_id } = payment;
      return { paid, member_card_user_id };
    },
  };
};

export default buy;
