/*
 * Plays offers through as one signed-in member, calling the seckill, exchange, gift and order
 * services and checking their replies. What one call orders is still there for the next, so the
 * steps inside a test must keep their order. Only the test of withdrawn offers puts made-up
 * replies in place of the fetch.
 */
import { addressService } from '@/services/address';
import { giftService } from '@/services/gift';
import { orderService } from '@/services/order';
import { pointsExchangeService } from '@/services/pointsExchange';
import { seckillService } from '@/services/seckill';
import { ensureAppStore } from '@/store/appStore';
import { signInSample } from '@/testing/signInSample';
import { Request } from '@/utils/request';

const { dispatch, getState } = ensureAppStore();

/**
 * Dispatches before it reads, so a balance taken after an order isn't one that the store held from
 * before.
 */
async function points() {
  await dispatch({ type: 'user/assetsInfo' });
  return getState().user.assetsInfo.points;
}

/**
 * Still 0 while the tests are being registered; `beforeAll` fills it in, so requests that carry it
 * are built inside the test bodies.
 */
let address_id = 0;

beforeAll(async () => {
  await signInSample();
  address_id = (await addressService.getDefault()).result?.id ?? 0;
});

test('a flash sale sells no more than its limit', async () => {
  const wanted = { seckill_id: 1, goods_id: 7, goods_sku_id: 701, goods_number: 2, address_id };
  expect(await seckillService.calculate(wanted)).toMatchObject({
    result: { goods_seckill_amount: '306.60' },
  });
  expect(await seckillService.create(wanted)).toMatchObject({ code: 0 });
  // The first order used up the limit of 2, so the same request now comes back as a reply with
  // code 1.
  expect(await seckillService.create(wanted)).toMatchObject({ code: 1, msg: '每人限购2件' });
  const { result } = await seckillService.info({ seckill_id: 1 });
  // Had the refused order taken its 2 units as well, 11 would be left here.
  expect(result?.seckill_goods[0]?.seckill_stock).toBe(13);
});

test('an offer that was withdrawn may lack its lists, or be gone', async () => {
  // Answers just the next fetch, so each `told` goes directly before the call it is meant for.
  const told = (result: object) =>
    jest.spyOn(Request, 'fetch').mockResolvedValueOnce({ code: 0, msg: '', result });
  told({ title: '练功服', seckill: { id: 1 }, skus: null });
  expect(await seckillService.info({ seckill_id: 1 })).toMatchObject({
    result: { title: '练功服', skus: [], seckill_goods: [] },
  });
  told({ title: '练功服', points_exchange: null });
  expect(await pointsExchangeService.info({ points_exchange_id: 1 })).toMatchObject({ msg: '活动已结束' });
});

test('an exchange takes its coins, as long as there are any', async () => {
  const wanted = { points_exchange_id: 1, goods_id: 17, goods_sku_id: 1701, goods_number: 1, address_id };
  const before = await points();
  expect(await pointsExchangeService.create(wanted)).toMatchObject({ code: 0 });
  expect(await points()).toBe(before - 290);
  expect(await pointsExchangeService.buyNum(wanted)).toMatchObject({ result: { buy_num: 1 } });
  // Four units need 4 × 290 = 1160 coins, more than the member has left.
  const much = { ...wanted, goods_number: 4 };
  expect(await pointsExchangeService.create(much)).toMatchObject({ msg: '塔币不足' });
});

test('a gift is claimed once, and with nothing to pay its order is paid', async () => {
  expect(await giftService.create({ gift_grant_id: 1, address_id })).toMatchObject({ code: 0 });
  expect(await giftService.create({ gift_grant_id: 1, address_id })).toMatchObject({ msg: '该赠品已领取' });
  const { result } = await orderService.list({ state_type: 'state_pay' });
  // `find` gives undefined when the gift's order isn't listed, and the match then fails too.
  expect(result?.list.find(order => order.marketing_activity === 3)).toMatchObject({ amount: '0.00' });
});
