/*
 * Tests the purchase through the real Alipay flow, with only the order, the payment and the query
 * for its outcome mocked. Fake timers stand in for the waiting, and `sync` decides whether the
 * studio knows of the payment. The first test depends on the order of its calls, since an
 * undecided payment is remembered from one `buy` to the next.
 */
import { alipay } from '@/platform/alipay';
import { buyService } from '@/services/buy';
import { RelationTypeEnum } from '@/services/relationType';
import { virtualOrderService } from '@/services/virtualOrder';
import { ContentPurchase } from './ContentPurchase';

const ok = <Result>(result: Result) => ({ code: 0, msg: '', result });
const lesson = { relation_type: RelationTypeEnum.LESSON, relation_id: 7 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Takes the promise first and awaits it only after ten seconds of fake time, as a wait on a fake
 * timer would otherwise never end.
 */
async function buy(content = lesson) {
  const payment = ContentPurchase.buy(content);
  await jest.advanceTimersByTimeAsync(10_000);
  return payment;
}

test('while a payment is undecided, no other begins for the same lesson', async () => {
  const create = jest.spyOn(virtualOrderService, 'alipayCreate').mockResolvedValue(ok({ pay_sn: 'P1' }));
  jest.spyOn(buyService, 'pay').mockResolvedValue(ok({ content: 'order' }));
  const pay = jest.spyOn(alipay, 'pay').mockResolvedValue({ resultStatus: '9000', memo: '', result: '' });
  const sync = jest.spyOn(buyService, 'alipaySync').mockResolvedValue(ok({ paid: false }));

  expect(await buy()).toMatchObject({ paid: false, reason: expect.stringContaining('不要重复支付') });
  expect((await buy()).paid).toBe(false);
  sync.mockResolvedValue(ok({ paid: true }));
  expect((await buy()).paid).toBe(true);
  // Three calls made one order and opened Alipay once: the second and third only asked about the
  // first payment. Once that is settled, the next call makes order number two.
  expect([create.mock.calls.length, pay.mock.calls.length]).toEqual([1, 1]);

  expect((await buy()).paid).toBe(true);
  expect(create).toHaveBeenCalledTimes(2);
});

test('an album is refused before anything is asked', async () => {
  const create = jest.spyOn(virtualOrderService, 'alipayCreate');
  expect(await buy({ relation_type: RelationTypeEnum.ALBUM, relation_id: 1 })).toEqual({
    paid: false,
    reason: '安卓支付宝暂只支持课程购买',
  });
  expect(create).not.toHaveBeenCalled();
});
