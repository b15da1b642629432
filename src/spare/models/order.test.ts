/*
 * Takes one order through its whole life against the services: priced, cancelled, ordered again,
 * paid and refunded. Most steps call a service directly, while payment and assets go through the
 * store, whose own refresh is checked too. The steps build on each other, so their order cannot
 * change.
 */
import { addressService } from '@/services/address';
import { buyService } from '@/services/buy';
import { cartService } from '@/services/cart';
import { type OrderRecord, orderService } from '@/services/order';
import { promoService } from '@/services/promo';
import { refundService } from '@/services/refund';
import { ensureAppStore } from '@/store/appStore';
import { signInSample } from '@/testing/signInSample';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

const { dispatch, getState } = ensureAppStore();

/**
 * Unwraps a reply, or throws its message, so that a refused request stops the test at that step.
 */
async function sure<Result>(asked: Promise<ApiResponse<Result>>): Promise<Result> {
  const reply = await asked;
  if (!succeeded(reply)) throw new Error(reply.msg);
  return reply.result;
}

async function assets() {
  await dispatch({ type: 'user/assetsInfo' });
  const { balance, points } = getState().user.assetsInfo;
  // The balance is held as text and made a number for the sums below.
  return [Number(balance), points];
}

const inState = async (state_type: string): Promise<OrderRecord[]> =>
  (await sure(orderService.list({ state_type }))).list;

/**
 * Turns the callback into a promise, which resolves with refusals too, so that a test can check
 * their code.
 */
const pay = (pay_sn: string) =>
  new Promise<ApiResponse>(callback => {
    const by = { payment_code: 'balance', payment_channel: 'balance' } as const;
    void dispatch({ type: 'buy/pay', payload: { order_type: 'goods_buy', pay_sn, ...by }, callback });
  });

let address_id = 0;

beforeAll(async () => {
  await signInSample();
  address_id = (await sure(addressService.getDefault())).id ?? 0;
});

test('an order of the cart is priced, cancelled, made again, paid and refunded', async () => {
  // Leftovers in the cart would change the price and the line picked below.
  await cartService.destroy();
  await cartService.add({ goods_sku_id: 1101, quantity: 4 });
  const [line] = (await sure(cartService.list())).list;
  const cart_ids = [line?.id ?? 0];
  const [coupon] = (await sure(promoService.usableCoupons({ cart_ids }))).list;
  const wanted = { cart_ids, address_id, coupon_user_id: coupon?.coupon_user_id, exchange_state: 1 };
  const [balance = 0, points = 0] = await assets();

  // 316 yuan, less a tenth for the card, 50 for the coupon and 94.80 for 948 points
  const price = await sure(buyService.calculate(wanted));
  // In steps: 316.00 less 31.60 is 284.40, less 50 is 234.40, less 94.80 is 139.60.
  expect(price).toMatchObject({ goods_amount: '316.00', pay_freight_fee: '0.00', pay_amount: '139.60' });

  const first = await sure(buyService.create({ ...wanted, way: 'cart' }));
  expect(await sure(cartService.list())).toMatchObject({ total_number: 0 });
  // Points are taken when the order is made, the balance only when it is paid.
  expect(await assets()).toEqual([balance, points - 948]);
  await orderService.cancel({ id: Number(first.id) });
  expect(await assets()).toEqual([balance, points]);
  // A cancelled order can no longer be paid.
  expect(await pay(first.pay_sn)).toMatchObject({ code: 1 });

  // The first order emptied the cart, so a new line with a new id is needed.
  await cartService.add({ goods_sku_id: 1101, quantity: 4 });
  const [again] = (await sure(cartService.list())).list;
  const second = await sure(buyService.create({ ...wanted, cart_ids: [again?.id ?? 0], way: 'cart' }));
  expect(await pay(second.pay_sn)).toMatchObject({ code: 0 });
  // Paying twice is refused, and the balance below proves that it was charged once.
  expect(await pay(second.pay_sn)).toMatchObject({ code: 1 });
  // The store reads what is left by itself.
  do await new Promise(done => setTimeout(done, 20));
  while (getState().loading.global);
  // Read without a dispatch, as a dispatch here would hide a missing refresh.
  const left = getState().user.assetsInfo;
  expect([left.balance, left.points]).toEqual([(balance - 139.6).toFixed(2), points - 948]);

  const [bought] = await inState('state_pay');
  expect(bought).toMatchObject({ id: second.id, amount: '139.60', goods_num: 4 });
  const application = {
    refund_type: 1,
    order_goods_id: bought?.extend_order_goods[0]?.id ?? 0,
    reason: '多拍/错拍/不想要',
  };
  expect(await refundService.apply(application)).toMatchObject({ code: 0 });
  // An order line with an open refund takes no second application.
  expect(await refundService.apply(application)).toMatchObject({ code: 1 });
  const [refund] = (await sure(refundService.list())).list;
  expect(refund).toMatchObject({ refund_amount: '139.60', handle_state: 0 });
  await refundService.revoke({ id: refund?.id ?? 0 });
  // The state goes from 0, just applied for, to 50 once revoked.
  expect(await sure(refundService.info({ id: refund?.id ?? 0 }))).toMatchObject({ handle_state: 50 });
});
