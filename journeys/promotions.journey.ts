import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, ask, becomes, button, goBack, NEWCOMER, open, passTime, sent, signIn } from './member.ts';

const HOUR = 3600;

/** The screen in view: those below it stay in the page. */
const last = (app: App, name: string) => button(app, name).last();

/** Every screen that shows money or coins shows what the studio has. */
async function balancesAgree(app: App, money: string, coins: number) {
  const { page } = app;
  const { result } = await ask<{ balance: string; points: number }>(app, 'user/assetsInfo');
  assert.deepEqual([result.balance, result.points], [money, coins]);
  for (const [route, title, figure] of [
    ['balance/index', '当前学分', money],
    ['withdrawal/index', '学员积分', money],
    ['points/index', '规则说明', String(coins)],
  ] as const) {
    await open(app, route);
    await arrived(app, route);
    await page.getByText(title, { exact: true }).last().waitFor();
    await page.getByText(figure, { exact: true }).last().waitFor();
    await goBack(app);
  }
}

/** Places the order in view and pays it from the balance. */
async function order(app: App) {
  await last(app, '提交订单').click();
  await arrived(app, 'pay');
  await app.page.getByRole('radio', { name: '学分兑换' }).click();
  await last(app, '去兑换').click();
  await app.page.getByText('兑换成功').waitFor();
}

test('coins are exchanged for goods, with and without money beside them, up to the limit', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await open(app, 'pointsExchange/detail', { id: 1 });
    await last(app, '立即兑换').click();
    await last(app, '确定').click();
    await arrived(app, 'pointsExchange/orderFill');
    await page.getByText('290 塔币', { exact: true }).last().waitFor();
    assert.equal(await page.getByRole('button', { name: '发票' }).count(), 0);
    await last(app, '提交订单').dblclick();
    await page.getByText('兑换成功').waitFor();
    await arrived(app, 'pointsExchange/detail');
    assert.equal((await sent(app, 'pointsExchange/create')).length, 1);
    await balancesAgree(app, '368.50', 990);

    await open(app, 'pointsExchange/detail', { id: 3 });
    await page.getByLabel('¥29.00').last().waitFor();
    await last(app, '立即兑换').click();
    await last(app, '增加数量').click();
    await last(app, '增加数量').click();
    await last(app, '确定').click();
    await arrived(app, 'pointsExchange/orderFill');
    await page.getByLabel('¥58.00').last().waitFor();
    await picture('exchange-order');
    await order(app);
    await arrived(app, 'pointsExchange/detail');
    await balancesAgree(app, '310.50', 410);
    await last(app, '立即兑换').click();
    assert(await last(app, '您已经兑换2件了').isDisabled());
    await picture('exchange-limit');
  }));

test('nobody takes more than is left to them while that is still being asked, or could not be', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    await page.route('**/pointsExchange/buyNum*', async route => {
      await page.waitForTimeout(1000);
      const reply = await (await route.fetch()).json();
      await route.fulfill({ json: reply.code === 0 ? { ...reply, result: { buy_num: 1 } } : reply });
    });
    await control({ fault: { path: 'buyNum', code: 1, msg: '系统繁忙', times: 1 } });
    await open(app, 'pointsExchange/detail', { id: 3 });
    await last(app, '立即兑换').click();
    await page.getByText('系统繁忙').waitFor();
    assert(await last(app, '确定').isDisabled());
    await last(app, '关闭').click();

    await last(app, '立即兑换').click();
    await last(app, '增加数量').click();
    assert(await last(app, '确定').isDisabled());
    await last(app, '确定').click();
    await arrived(app, 'pointsExchange/orderFill');
    await page.getByText('x1', { exact: true }).waitFor();
  }));

test('who lacks a card or coins is told, and what is sold out or switched off is not exchanged', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app, NEWCOMER);
    for (const [id, sign] of [
      [4, '50003'],
      [1, '50002'],
    ] as const) {
      await open(app, 'pointsExchange/detail', { id });
      await last(app, '立即兑换').click();
      await last(app, '确定').click();
      await button(app, '查看活动').waitFor();
      assert.equal(String((await sent(app, 'modal/info')).at(-1)?.sign), sign);
      await picture(`exchange-refused-${sign}`);
      await last(app, '关闭').click();
      await goBack(app);
    }
    await open(app, 'pointsExchange/detail', { id: 6 });
    await last(app, '立即兑换').click();
    assert(await last(app, '没有库存了').isDisabled());
    await goBack(app);
    await open(app, 'pointsExchange/detail', { id: 7 });
    assert(await last(app, '已经失效').isDisabled());
    await open(app, 'seckill/detail', { id: 6 });
    await page.getByText('已结束', { exact: true }).waitFor();
    assert(await last(app, '活动已结束').isDisabled());
    // A gift that was taken back comes as nothing.
    await control({ fault: { path: 'gift/skuInfo', code: 0 } });
    await open(app, 'user/gift/orderFill', { gift_grant_id: 1 });
    await page.getByText('页面不存在').waitFor();
  }));

test('a flash sale begins while the member waits, and takes the price that it shows', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await passTime(app, 25 * HOUR);
    await control({ fault: { path: 'goods/evaluateList', code: 1, msg: '评价暂时无法读取', times: 1 } });
    await open(app, 'seckill/detail', { id: 4 });
    await page.getByText('评价暂时无法读取').waitFor();
    await page.getByText('还没有评价').waitFor();
    await page.getByText('距开始还剩').waitFor();
    assert(await last(app, '暂未开始').isDisabled());
    await passTime(app, HOUR - 2);
    await last(app, '立即抢购').click();
    await page.getByLabel('¥191.20').last().waitFor();
    await last(app, '确定').click();
    await arrived(app, 'seckill/orderFill');
    await page.getByText('实付：').locator('..').getByLabel('¥191.20').waitFor();
    await picture('sale-order');
    await order(app);
    await arrived(app, 'seckill/detail');
    await balancesAgree(app, '177.30', 1280);
  }));

test('goods have their usual price as soon as their flash sale is over, also while the member chooses', () =>
  withApp(async app => {
    const { page } = app;
    await signIn(app);
    await passTime(app, 71 * HOUR);
    await open(app, 'goods/detail', { id: 7 });
    await last(app, '立即抢购').click();
    const price = page.getByLabel('选择规格').getByLabel(/^¥/);
    await becomes(() => price.getAttribute('aria-label'), '¥153.30');
    await passTime(app, HOUR);
    await becomes(() => price.getAttribute('aria-label'), '¥219.00');
    await last(app, '确定').click();
    await arrived(app, 'cart/orderFill');
  }));

test('a gift is claimed once, and the list shows it', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await open(app, 'user/gift/list');
    await page.getByText('已过期').waitFor();
    await button(app, '去领取').first().click();
    await arrived(app, 'user/gift/orderFill');
    await control({ fault: { path: 'gift/create', lost: true, times: 1 } });
    await last(app, '提交订单').click();
    await page.getByText('兑换成功').waitFor();
    await arrived(app, 'user/gift/list');
    await page.getByText('领取时间').nth(1).waitFor();
    assert.equal(await button(app, '去领取').count(), 1);
    await picture('gifts');
    await balancesAgree(app, '368.50', 1280);
  }));

test('a guest signs in before anything is exchanged, and then finds their own', () =>
  withApp(async app => {
    await open(app, 'pointsExchange/detail', { id: 1 });
    await last(app, '立即兑换').click();
    await last(app, '确定').click();
    await arrived(app, 'login');
    await goBack(app);
    await open(app, 'user/gift/list');
    await arrived(app, 'login');
    await signIn(app);
    await arrived(app, 'user/gift/list');
    await button(app, '去领取').first().waitFor();
  }));
