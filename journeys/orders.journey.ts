import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  arrived,
  becomes,
  button,
  goBack,
  heard,
  leaveSignIn,
  open,
  passTime,
  sent,
  signIn,
  tapBack,
  told,
  wake,
} from './member.ts';

const HOUR = 3600;
const BAG = '半脚尖 干湿分离舞蹈双肩包';

async function openOrders(app: App) {
  await signIn(app);
  await app.page.getByText('我的', { exact: true }).click();
  await button(app, '我的订单').click();
  await app.page.getByText(BAG).waitFor();
}

const order = ({ page }: App, goods: string) => page.getByRole('button', { name: goods }).first();

test('an order is paid, shipped and received', () =>
  withApp(async app => {
    const { page, picture } = app;
    const said = acceptDialogs(app);
    await openOrders(app);
    await picture('orders');
    await order(app, BAG).click();
    await page.getByText('待付款').last().waitFor();
    await picture('order-unpaid');
    await button(app, '去兑换').last().click();
    await arrived(app, 'pay');
    await page.getByText(/学分兑换/).click();
    await button(app, '去兑换').last().click();
    await arrived(app, 'pay/success');
    await button(app, '关闭').click();
    await button(app, '查看订单').click();
    await arrived(app, 'order/detail');
    await page.getByText('待发货').last().waitFor();
    await page.getByText('学分兑换', { exact: true }).waitFor();

    await passTime(app, 3 * HOUR);
    await tapBack(app);
    await arrived(app, 'order/list');
    await page.getByRole('tab', { name: '待收货' }).click();
    await order(app, BAG).last().click();
    await arrived(app, 'order/detail');
    await button(app, '查看物流').last().click();
    await arrived(app, 'webView');
    await tapBack(app);
    await button(app, '确认收货').last().dblclick();
    await page.getByText('完成', { exact: true }).waitFor();
    await picture('order-received');
    assert.deepEqual([said, (await sent(app, 'confirmReceipt')).length], [['确认已经收到商品了吗？'], 1]);
  }));

test('an order that the shop has set to nothing is paid like any other', () =>
  withApp(async app => {
    await signIn(app);
    await app.page.route('**/order/info*', async route => {
      const { result, ...reply } = await (await route.fetch()).json();
      const info = { ...result.info, is_revise: 1, revise_amount: '0.00' };
      await route.fulfill({ json: { ...reply, result: { ...result, info } } });
    });
    await open(app, 'order/detail', { id: 9 });
    await button(app, '去兑换').last().click();
    await arrived(app, 'pay');
    await app.page.unroute('**/order/info*');
    await button(app, '去兑换').last().click();
    await arrived(app, 'pay/success');
    assert.deepEqual(
      (await sent(app, 'buy/pay')).map(({ payment_code }) => payment_code),
      ['balance'],
    );
  }));

test('an order is cancelled by the member, or by the clock', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    acceptDialogs(app);
    await openOrders(app);
    await page.getByRole('tab', { name: '待付款' }).click();
    await page.getByRole('tab', { name: '待付款', selected: true }).waitFor();
    await control({ fault: { path: 'order/cancel', code: 1, msg: '系统繁忙', times: 1 } });
    // Who was refused tries again without waiting for the list.
    await control({ fault: { path: 'order/list', delay: 5000, times: 1 } });
    await button(app, '取消订单').last().click();
    await page.getByText('系统繁忙').waitFor();
    await button(app, '取消订单').last().click();
    await page.getByText('订单已取消').waitFor();

    await page.getByRole('tab', { name: '全部' }).click();
    await order(app, BAG).click();
    await page.getByText('需付款', { exact: true }).waitFor();
    await button(app, '去兑换').last().click();
    await arrived(app, 'pay');
    await passTime(app, HOUR / 2);
    await wake(app);
    await page.getByText('订单已取消或已超时，不能再兑换').waitFor();
    await picture('pay-expired');
    assert.equal(await button(app, '去兑换').filter({ visible: true }).count(), 0);
    await tapBack(app);
    await page.getByText('订单已取消').last().waitFor();
    await button(app, '去兑换').last().waitFor({ state: 'hidden' });
    await page.getByText('订单金额：').last().waitFor();
    await picture('order-expired');

    // Before a late order is cancelled, it can't be paid any more.
    await page.route('**/order/info*', async route => {
      const reply = await route.fetch();
      const { result, ...rest } = await reply.json();
      const info = { ...result.info, state: 10, if_pay: 0, if_cancel: 0 };
      await route.fulfill({ json: { ...rest, result: { ...result, info } } });
    });
    await open(app, 'order/detail', { id: 9 });
    await told(app, '已超时');
  }));

test('orders are cancelled while others are on their way, also without an answer', () =>
  withApp(async app => {
    const { page, control } = app;
    acceptDialogs(app);
    await signIn(app);
    await open(app, 'order/list');
    const cancel = button(app, '取消订单').filter({ visible: true });
    await cancel.nth(1).waitFor();
    const unpaid = await cancel.count();
    await control({ fault: { path: 'order/cancel', lost: true, delay: 800 } });
    for (const at of [0, 1]) await cancel.nth(at).click();
    await page.getByText('订单已取消').first().waitFor();
    await becomes(() => cancel.count(), unpaid - 2);
  }));

/** Each is sent from a screen over another one, which shows how it ended. */
const LEFT_EARLY = [
  {
    does: 'an order is cancelled',
    path: 'order/cancel',
    beneath: 'order/list',
    async send(app: App) {
      await order(app, BAG).click();
      await button(app, '取消订单').last().click();
    },
    before: '等待付款',
    done: '订单已取消',
  },
  {
    does: 'an order is paid',
    path: 'buy/pay',
    beneath: 'order/list',
    async send(app: App) {
      await button(app, '去兑换').first().click();
      await app.page.getByText(/学分兑换/).click();
      await button(app, '去兑换').last().click();
    },
    before: '等待付款',
    done: '兑换成功',
  },
  {
    does: 'a refund is withdrawn',
    path: 'orderrefund/revoke',
    beneath: 'refund/list',
    async send(app: App) {
      await app.page.getByText('退款待处理').first().click();
      await button(app, '撤销申请').click();
    },
    before: '退款待处理',
    done: '已撤销退款申请',
  },
] as const;

for (const { does, path, beneath, send, before, done } of LEFT_EARLY) {
  test(`${does}, and whoever has gone back meanwhile sees it there`, () =>
    withApp(async app => {
      const { page, control } = app;
      acceptDialogs(app);
      await signIn(app);
      await open(app, beneath);
      const old = page.getByText(before).filter({ visible: true });
      await old.first().waitFor();
      const count = await old.count();
      await control({ fault: { path, delay: 2000 } });
      await send(app);
      await becomes(async () => (await sent(app, path)).length, 1);
      await goBack(app);
      await arrived(app, beneath);
      await page.getByText(done).first().waitFor();
      await becomes(() => old.count(), count - 1);
    }));
}

test('each parcel of a split order has its own way', () =>
  withApp(async app => {
    const { page, picture } = app;
    await openOrders(app);
    await open(app, 'order/detail', { id: 8 });
    // Only what has been sent can be sent back.
    for (const [line, screen] of ['refund/serviceType', 'refund/serviceApply'].entries()) {
      await button(app, '申请退款').nth(line).click();
      await arrived(app, screen);
      await goBack(app);
    }
    await page.getByText('当前订单已拆分成3个包裹，其中1个已发货').click();
    await arrived(app, 'order/package/detail');
    await page.getByText('包裹 3').waitFor();
    await picture('order-parcels');
    await button(app, '查看物流').last().click();
    await arrived(app, 'webView');
    const [{ order_package_id } = {}] = await sent(app, 'logisticsQuery');
    assert.equal(Number(order_package_id), 801);
    await passTime(app, 24 * HOUR);
    await tapBack(app);
    await page.getByText('其中2个已发货').last().waitFor();
    await passTime(app, 24 * HOUR);
    await tapBack(app);
    const said = acceptDialogs(app);
    await button(app, '确认收货').last().click();
    await heard(said, /确认3个包裹都已经收到了吗/);
  }));

test('a store redeems a code while the member looks at it', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await openOrders(app);
    await open(app, 'order/detail', { id: 4 });
    await button(app, '查看核销码').click();
    await arrived(app, 'order/offline/list');
    await page
      .getByText(/体验课/)
      .last()
      .click();
    await page.getByText(/^\d{4} \d{4} \d{4}$/).waitFor();
    await picture('voucher-any-store');
    await page.evaluate('appNavigation.goBack()');
    await page.getByRole('tab', { name: '待使用' }).click();
    await picture('vouchers');
    await page
      .getByText(/吉赛尔/)
      .last()
      .click();
    await page.getByText('导航').waitFor();
    await picture('voucher');
    const code =
      (await page
        .getByText(/^\d{4} \d{4} \d{4}$/)
        .first()
        .textContent()) ?? '';
    const shown = page.getByText(code).locator('..');
    await shown.getByText('待使用').waitFor();
    await control({ redeemCode: code.replaceAll(' ', '') });
    await shown.getByText('已核销').waitFor();
    await picture('voucher-used');
  }));

test('a guest signs in to see orders, or gets back out', () =>
  withApp(async app => {
    const { page } = app;
    await open(app, 'order/list');
    await arrived(app, 'login');
    await goBack(app);
    await arrived(app, 'Home');
    await open(app, 'order/list');
    await arrived(app, 'login');
    await signIn(app);
    await leaveSignIn(app);
    await page.getByText(BAG).waitFor();
  }));
