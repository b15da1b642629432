/*
 * Checks how a payment ends when the answer of the payment app and that of the studio differ, come
 * late or don't come. Fake timers run through the pauses between questions, so the number of
 * questions can be counted without real waiting.
 */
import { alipay } from '@/platform/alipay';
import { appState } from '@/platform/appState';
import { wechat } from '@/platform/wechat';
import { buyService } from '@/services/buy';
import { failure, NO_REPLY } from '@/utils/apiResponse';
import { payByAlipay, payByWechat } from './payments';

// Paying by WeChat needs an openid first; without an account it would end before the studio is
// asked for anything.
jest.mock('@/utils/wechatAuth', () => ({
  sendWechatAuthRequest: async () => ({ tokenData: { openid: 'member' } }),
}));

const told = (paid: boolean) => ({ code: 0, msg: '', result: { paid } });
const lost = failure(NO_REPLY, '网络连接失败');

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  // Takes the spies off again, so that the call counts of each case start at zero.
  jest.restoreAllMocks();
});

// Columns: Alipay's status, the studio's answers in turn, the expected payment and how often the
// studio is asked. A cancelled payment (6001) is asked about once, an open one up to five times.
test.each([
  ['9000', [lost, told(false), told(true)], { paid: true }, 3],
  ['9000', [told(false)], { paid: false, reason: expect.stringContaining('不要重复支付') }, 5],
  ['6001', [told(false)], { paid: false, reason: '已取消' }, 1],
])('Alipay says %s and the studio %j: %j', async (resultStatus, answers, expected, asked) => {
  const pay = jest
    .spyOn(buyService, 'pay')
    .mockResolvedValue({ code: 0, msg: '', result: { content: 'order' } });
  jest.spyOn(alipay, 'pay').mockResolvedValue({ resultStatus, memo: '', result: '' });
  // The running call is already counted, so the first one reads index 0. Past the end the last
  // answer repeats: with one answer, call 5 gives min(5, 1) - 1 = 0.
  const sync = jest
    .spyOn(buyService, 'alipaySync')
    .mockImplementation(async () => answers[Math.min(sync.mock.calls.length, answers.length) - 1] ?? lost);
  const payment = payByAlipay('virtual_order_buy', 'P1');
  // Five questions have four pauses of 1.5 s between them, 6 s in all.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await payment).toMatchObject(expected);
  expect(sync).toHaveBeenCalledTimes(asked);
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a member who comes back from WeChat without its answer is not kept waiting', async () => {
  const change: ((active: boolean) => void)[] = [];
  jest.spyOn(appState, 'subscribe').mockImplementation(listener => {
    change.push(listener);
    return () => undefined;
  });
  const content = { partnerid: '1', prepayid: '2', noncestr: '3', timestamp: 4, package: '5', sign: '6' };
  jest.spyOn(buyService, 'pay').mockResolvedValue({ code: 0, msg: '', result: { content } });
  // WeChat never answers, so the return to the app is what has to end the wait.
  jest.spyOn(wechat, 'pay').mockReturnValue(new Promise(() => {}));
  const payment = payByWechat('goods_buy', 'P1');
  await jest.advanceTimersByTimeAsync(60_000);
  // Each listener hears that the app went to the background before it hears of the return.
  for (const active of [false, true]) for (const tell of change) tell(active);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await payment).toMatchObject({ paid: false, reason: expect.stringContaining('不要重复支付') });
});
