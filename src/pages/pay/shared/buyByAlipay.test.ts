/*
 * Drives a purchase with Alipay through interruptions and checks that an open payment is settled
 * or opened again before a new order is placed. The Alipay app, the studio's replies and the app
 * state are mocked, while the record of open payments is the real one and carries over between the
 * calls within a test.
 */
import { alipay } from '@/platform/alipay';
import { appState } from '@/platform/appState';
import { buyService } from '@/services/buy';
import { failure, NO_REPLY, success } from '@/utils/apiResponse';
import { buyByAlipay } from './buyByAlipay';

/**
 * Numbers of the orders placed, in order; its length shows whether a call placed a new one or took
 * up the old.
 */
const created: string[] = [];
const buy = (id: number) =>
  buyByAlipay('member_card_buy', id, async () => {
    created.push(`P${created.length + 1}`);
    return success({ pay_sn: created.at(-1) ?? '' });
  });

const opened = jest.spyOn(alipay, 'pay');
const sync = jest.spyOn(buyService, 'alipaySync');
/**
 * Listeners to the app state, kept so that a test can play the member leaving and returning.
 */
const change: ((active: boolean) => void)[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  // Emptied in place, since the mocks and `buy` hold on to these very arrays.
  created.length = 0;
  change.length = 0;
  // Alipay gives no answer unless a test says otherwise.
  opened.mockReset().mockReturnValue(new Promise(() => {}));
  sync.mockReset().mockResolvedValue(success({ paid: false }));
  jest
    .spyOn(buyService, 'pay')
    .mockImplementation(async ({ pay_sn }) => success({ content: `pay ${pay_sn}` }));
  jest.spyOn(appState, 'subscribe').mockImplementation(listener => {
    change.push(listener);
    return () => undefined;
  });
});
afterEach(() => jest.useRealTimers());

async function comeBack() {
  for (const active of [false, true]) for (const tell of change) tell(active);
  // Leaves room for five questions to the studio with four pauses of 1.5 s between them.
  await jest.advanceTimersByTimeAsync(15_000);
}

test('after a return without an answer the same payment is opened again', async () => {
  const first = buy(1);
  await jest.advanceTimersByTimeAsync(1000);
  await comeBack();
  expect(await first).toMatchObject({ paid: false, unsure: true });

  opened.mockResolvedValue({ resultStatus: '9000', memo: '', result: '' });
  const second = buy(1);
  await jest.advanceTimersByTimeAsync(1000);
  // The first question after 9000 has been answered with "not paid" by now; the next one, 1.5 s
  // after it, gets this reply.
  sync.mockResolvedValue(success({ paid: true }));
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await second).toMatchObject({ paid: true });
  expect([created, opened.mock.calls]).toEqual([['P1'], [['pay P1'], ['pay P1']]]);
});

test('a payment during which the app was ended is asked about before another begins', async () => {
  // Left pending, as if the app had ended: the order number is stored before Alipay opens, so the
  // next call finds P1.
  void buy(2);
  await jest.advanceTimersByTimeAsync(1000);
  sync.mockResolvedValue(failure(NO_REPLY, '网络连接失败'));
  expect(await buy(2)).toMatchObject({ paid: false, unsure: true });
  sync.mockResolvedValue(success({ paid: true }));
  expect(await buy(2)).toMatchObject({ paid: true });
  expect([created, opened.mock.calls.length]).toEqual([['P1'], 1]);
  sync.mockResolvedValue(success({ paid: false }));
  // The paid reply has cleared the record, so buying the same thing again places a new order.
  void buy(2);
  await jest.advanceTimersByTimeAsync(1000);
  expect(created).toEqual(['P1', 'P2']);
});
