/*
 * Takes orders from the checkout through the cashier and compares what the page shows with what
 * the server holds. The usual path is to sign in, read holdings, put a SKU into the checkout,
 * submit, pay and read holdings again. In between, control makes answers slow, refused or missing:
 * with lost the server does the work but its answer does not arrive, with drop the request fails
 * without effect. A fault has to be set before the step that should meet it and cleared before a
 * step that needs a sound answer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  answerWechat,
  arrived,
  ask,
  becomes,
  button,
  delayWechat,
  goBack,
  open,
  passTime,
  sent,
  signIn,
} from './member.ts';

/** Opens the checkout of a SKU as its goods do. */
async function buyNow(app: App, goods_sku_id: number) {
  // The member has to be signed in by now, as the cart being filled is theirs.
  await ask(app, 'cart/add', { goods_sku_id, quantity: 1 });
  // The checkout is opened by cart line, not by SKU, so the id of the line is looked up first.
  const line = await ask<{ id: number }>(app, `cart/info?goods_sku_id=${goods_sku_id}`);
  await open(app, 'cart/orderFill', { cart_ids: [line.result.id], way: 'buy_now' });
}

/**
 * The part of an order that the tests read. Amounts are strings with two decimals, such as
 * '401.20', and have to be compared as such or converted first.
 */
interface Order {
  id: number;
  amount: string;
  state: number;
  pay_balance: string;
  payment_code: string;
  extend_order_extend: { reciver_info: { address: string } };
  /**
   * Null stands for an order without an invoice, hence the optional chaining where the company is
   * checked.
   */
  extend_order_invoice: { company: string } | null;
  message: string;
}

/** What the member and the shop hold: orders, money, coins, usable coupons and the stock of a SKU. */
async function holdings(app: App, sku: number) {
  // The four readings do not depend on one another and run together. The goods id is the SKU
  // without its last two digits: 201 gives 2, and 1001 gives 10.
  const [orders, assets, cart, skus] = await Promise.all([
    ask<{ list: Order[]; total_number: number }>(app, 'order/list?rows=50'),
    ask<{ balance: string; points: number }>(app, 'user/assetsInfo'),
    ask<{ list: unknown[] }>(app, 'cart/list', {}),
    ask<{ sku: { id: number; stock: number }[] }>(app, `goods/skuList?id=${Math.floor(sku / 100)}`),
  ]);
  const { balance, points } = assets.result;
  // The order count comes from total_number, since the list stops at 50 rows. newest relies on the
  // list starting with the latest order and is undefined when there is none; a SKU that is not
  // found counts as a stock of 0.
  return {
    orders: orders.result.total_number,
    newest: orders.result.list[0],
    balance: Number(balance),
    points,
    lines: cart.result.list.length,
    stock: skus.result.sku.find(one => one.id === sku)?.stock ?? 0,
  };
}

/**
 * Waits until the amount stands beside 实付, so it doubles as the wait for a new price to arrive.
 */
const showsTotal = ({ page }: App, amount: string) =>
  page.getByText('实付：').locator('..').getByLabel(`¥${amount}`, { exact: true }).waitFor();

test('each choice changes the price, and one order is made and paid from the balance', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    // Not awaited, because it settles on a question from WeChat, and this order is paid from the
    // balance.
    void answerWechat(app);
    await signIn(app);
    const before = await holdings(app, 201);
    await open(app, 'goods/detail', { id: 2 });
    await button(app, /^积分兑换/).click();
    await button(app, '确定').click();
    await showsTotal(app, '295.20');
    await picture('checkout');

    await page.getByText('3 张可用').click();
    await page.getByRole('tab', { name: '不可用' }).click();
    // The number in the tab's name appears once the list has been read. The count below does not
    // wait, so it would prove nothing before that.
    await page.getByRole('tab', { name: /^不可用\(\d+\)/ }).waitFor();
    assert.equal(await page.getByText('全场满 199 减 15').count(), 0);
    await picture('checkout-coupons-unusable');
    await page.getByRole('tab', { name: '可使用' }).click();
    await page.getByText('全场满 199 减 15').click();
    await picture('checkout-coupons');
    // Holds back the price with the coupon, so the checkout has to get from 295.20 to 280.20
    // through a slow answer. The coupon takes off 15.
    await control({ fault: { path: 'buy/calculate', delay: 600, times: 1 } });
    await button(app, '确认').click();
    await showsTotal(app, '280.20');
    // The points take off another 65.60, and 280.20 becomes 214.60. At ten points to the yuan that
    // costs 656 points, the number checked at the end.
    await page.getByRole('switch', { name: '积分抵扣' }).click();
    await showsTotal(app, '214.60');
    const help = page.waitForEvent('dialog');
    await button(app, '积分使用规则').click();
    assert.match((await help).message(), /本单积分抵扣 ¥65.60/);

    await page.getByText('世纪大道').click();
    await page.getByText('衡山路').click();
    await page.getByText('实付：').waitFor();
    await page.getByText('衡山路').waitFor();

    await page.getByRole('button', { name: '发票' }).click();
    await page.getByText('普通发票').click();
    await page.getByText('公司', { exact: true }).click();
    // Confirming with empty fields has to be turned down, so the first press comes before anything
    // is filled in.
    await button(app, '确定').click();
    await page.getByText('请完善票据信息').waitFor();
    await page.getByLabel('公司').fill('晨雾文化');
    await page.getByLabel('税号').fill('91310000MA1K35XX0A');
    await picture('checkout-invoice');
    await button(app, '确定').click();
    await page.getByText('公司 晨雾文化').waitFor();
    await page.getByPlaceholder('选填').fill('请用纸盒装');
    // Address, invoice and note have been changed since, and none of them may move the price.
    await showsTotal(app, '214.60');
    // The second click must not make a second order; the order count below, up by exactly one,
    // shows it.
    await button(app, '提交订单').dblclick();

    await arrived(app, 'pay');
    await page.getByLabel('¥214.60', { exact: true }).last().waitFor();
    await picture('pay');
    await button(app, '去兑换').dblclick();
    await page.getByText('兑换成功').waitFor();
    await arrived(app, 'goods/detail');

    // newest is split off so that the rest is plain numbers and can be compared in one go. lines
    // is expected unchanged, since the bought piece must not stay behind in the cart.
    const { newest, ...after } = await holdings(app, 201);
    assert.deepEqual(after, {
      orders: before.orders + 1,
      balance: before.balance - 214.6,
      points: before.points - 656,
      lines: before.lines,
      stock: before.stock - 1,
    });
    assert.equal(newest?.amount, '214.60');
    assert.equal(newest?.extend_order_invoice?.company, '晨雾文化');
    assert.equal(newest?.message, '请用纸盒装');
    assert.match(newest?.extend_order_extend.reciver_info.address ?? '', /衡山路/);
    // Covers the double click at the cashier: two clicks, one payment.
    assert.equal((await sent(app, 'buy/pay')).length, 1);
  }));

test('an order is paid by WeChat later, with a part from the balance', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    const before = await holdings(app, 101);
    await buyNow(app, 101);
    await showsTotal(app, '401.20');
    await button(app, '提交订单').click();
    await arrived(app, 'pay');
    // Matches the button only while it is not busy, so waiting for it or clicking it also waits
    // for the previous attempt to end.
    const pay = button(app, '去兑换').and(page.locator('[aria-busy=false]'));
    const withBalance = page.getByRole('switch', { name: '学分抵扣' });
    await withBalance.waitFor();
    // The answer is set up before the click, or WeChat could ask with nobody there to reply.
    await Promise.all([answerWechat(app, '确认支付'), pay.click()]);
    assert.equal((await sent(app, 'buy/pay'))[0]?.is_balance, 0, 'by WeChat alone');
    await pay.waitFor();
    await withBalance.click();
    // The balance of 368.50 goes towards 401.20, which leaves 32.70 for WeChat.
    await page.getByText('微信再付 ¥32.70').waitFor();
    await picture('pay-both');

    // WeChat asks twice on the way, for the login and for the payment. Each question is declined
    // in its own attempt, as refusing the first keeps the second from being asked.
    for (const step of ['允许登录', '确认支付']) {
      const declined = answerWechat(app, step);
      await pay.click();
      await declined;
    }
    await page.getByText('兑换失败：已取消').waitFor();
    // The balance part must not be taken while the WeChat part is unpaid, or a cancelled payment
    // would cost the member money.
    assert.equal((await holdings(app, 101)).balance, before.balance);

    void answerWechat(app);
    await pay.click();
    await page.getByText('兑换成功').waitFor();
    const { newest, ...after } = await holdings(app, 101);
    assert.deepEqual([after.orders, after.balance], [before.orders + 1, 0]);
    assert.deepEqual([newest?.amount, newest?.pay_balance], ['401.20', '368.50']);
  }));

test('slow, refused and lost answers make no second order and no second payment', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    const before = await holdings(app, 701);
    // Set before the checkout opens, because opening it already asks for the price.
    await control({ fault: { path: 'buy/calculate', code: 1, msg: '价格暂时无法计算', times: 1 } });
    await buyNow(app, 701);
    await page.getByText('价格暂时无法计算').waitFor();
    await picture('checkout-unpriced');
    await button(app, '重新计算').click();
    await showsTotal(app, '197.10');

    await control({ fault: { path: 'address/info', code: 1, msg: '地址读取失败', times: 1 } });
    await page.getByText('世纪大道').click();
    await page.getByText('衡山路').click();
    await page.getByText('地址读取失败').waitFor();
    await button(app, '重新计算').click();
    await page.getByText('衡山路').waitFor();
    await showsTotal(app, '197.10');

    await control({ fault: { path: 'buy/create', code: 1, msg: '系统繁忙', times: 1 } });
    await button(app, '提交订单').click();
    await page.getByText('系统繁忙').waitFor();
    // The order is made but its answer goes missing. The 500 ms leave room to plant the next fault
    // while the request is still under way.
    await control({ fault: { path: 'buy/create', lost: true, delay: 500 } });
    const creation = page.waitForRequest(/buy.create/);
    await button(app, '提交订单').click();
    await creation;
    // After a lost answer the page looks for the order in the list. This makes that look-up fail
    // too, so the page cannot know what happened.
    await control({ fault: { path: 'order/list', code: 1, times: 1 } });
    await page.getByText(/还不确定是否成功|购物车商品已变化/).waitFor();
    await control({ clearFaults: true });
    // With the list readable again, submitting leads to the cashier with the order that already
    // exists, and the count rises by one in all.
    await button(app, '提交订单').click();
    await arrived(app, 'pay');
    assert.equal((await holdings(app, 701)).orders, before.orders + 1);

    // Calls are cleared here so that the count of order/list below covers this payment alone.
    await control({ clearCalls: true, fault: { path: 'buy/pay', drop: true } });
    await button(app, '去兑换').click();
    await page.getByText(/兑换失败：网络/).waitFor();
    // Before calling the payment failed, the page asks once whether the order has been paid after
    // all.
    assert.equal((await sent(app, 'order/list')).length, 1);
    // This time the payment goes through and only the answer is missing, so the same look-up has
    // to end in success. The balance falls by 197.10 once.
    await control({ clearFaults: true, fault: { path: 'buy/pay', lost: true, times: 1 } });
    await button(app, '去兑换').click();
    await page.getByText('兑换成功').waitFor();
    const after = await holdings(app, 701);
    assert.deepEqual([after.orders, after.balance], [before.orders + 1, before.balance - 197.1]);
    assert.equal(after.newest?.amount, '197.10');
  }));

test('an order whose answer got lost is found again, though its goods have left the cart', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    const { orders } = await holdings(app, 701);
    await buyNow(app, 701);
    await showsTotal(app, '197.10');
    await control({ fault: { path: 'buy/create', lost: true } });
    const creation = page.waitForRequest(/buy.create/);
    await button(app, '提交订单').click();
    await creation;
    // Stays in force until it is cleared, so neither the first look-up nor the one after the
    // return can find the order.
    await control({ fault: { path: 'order/list', drop: true } });
    await page.getByText(/还不确定是否成功|购物车商品已变化/).waitFor();

    // The price is read again when the member comes back from the addresses.
    await page.getByText('世纪大道').click();
    await arrived(app, 'address/list');
    await goBack(app);
    await button(app, '重新计算').waitFor();
    await control({ clearFaults: true });
    // The line has left the cart with the order, so there is nothing to price. The page finds the
    // order instead and goes straight to the cashier.
    await button(app, '重新计算').click();
    await arrived(app, 'pay');
    assert.equal((await holdings(app, 701)).orders, orders + 1);
  }));

test('a price that has changed since is shown before anything is ordered', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    await buyNow(app, 701);
    await showsTotal(app, '197.10');
    // The price includes a member's discount of a tenth: 219.00 less 21.90 is 197.10. Ending the
    // cards takes it away while the old price is still on the page.
    await control({ endCards: true });
    await button(app, '提交订单').click();
    await page.getByText('价格有变化').waitFor();
    // The first press only brings up the new price. The member has to press again to agree to it.
    assert.equal((await sent(app, 'buy/create')).length, 0);
    await showsTotal(app, '219.00');

    // As on another phone.
    await ask(app, 'cart/edit', { goods_sku_id: 701, quantity: 2 });
    await button(app, '提交订单').click();
    await page.getByText('x2', { exact: true }).waitFor();
    // A changed quantity is treated like a changed price: it is shown first, and still nothing has
    // been ordered.
    assert.equal((await sent(app, 'buy/create')).length, 0);
    await showsTotal(app, '418.00');
    await button(app, '提交订单').click();
    await arrived(app, 'pay');
    assert.equal((await holdings(app, 701)).newest?.amount, '418.00');

    // The shop has lowered it since the member came to the cashier.
    const { info } = (await ask<{ info: Order }>(app, 'order/info?id=9')).result;
    await goBack(app);
    await open(app, 'pay', { orderInfo: info, pay_amount: info.amount, order_type: 'goods_buy' });
    await page.getByLabel('¥99.00', { exact: true }).waitFor();
  }));

test('goods from abroad ask for consent and an identity card, and what is sold out is not ordered', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await buyNow(app, 1001);
    await page.getByText('310***********0028').waitFor();
    // Consent is given from the start, so the first click withdraws it and the second restores it.
    await page.getByRole('checkbox', { name: '我接受' }).click();
    await page.getByRole('button', { name: '提交订单', disabled: true }).waitFor();
    await page.getByRole('checkbox', { name: '我接受' }).click();
    await page.getByText('世纪大道').click();
    await page.getByText('衡山路').click();
    // The identity card belongs to the address: this one has none, so the button stays disabled
    // although consent is given.
    await page.getByText('点击补全身份证信息').waitFor();
    await picture('checkout-overseas');
    await page.getByRole('button', { name: '提交订单', disabled: true }).waitFor();
    await page.getByText('衡山路').click();
    await page.getByText('世纪大道').click();
    await page.getByText('310***********0028').waitFor();

    await control({ fault: { path: 'buy/create', code: 1, msg: '库存不足，请重新选择', times: 1 } });
    const orders = (await holdings(app, 1001)).orders;
    await button(app, '提交订单').click();
    await page.getByText('库存不足，请重新选择').waitFor();
    // A refusal for lack of stock must leave no order behind, and the same checkout can be
    // submitted again.
    assert.equal((await holdings(app, 1001)).orders, orders);
    await button(app, '提交订单').click();
    await arrived(app, 'pay');
    assert.equal((await holdings(app, 1001)).orders, orders + 1);
  }));

test('the first address is added on the way, and what is redeemed in a store needs none', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    // Removes both addresses the member starts with, so the checkout opens with none.
    for (const id of [1, 2]) await ask(app, 'address/del', { id });
    await buyNow(app, 701);
    await page.getByText('添加地址').waitFor();
    await page.getByRole('button', { name: '提交订单', disabled: true }).waitFor();
    await picture('checkout-first');
    await button(app, '添加地址').click();
    await page.getByLabel('收货人：').fill('周雨');
    await page.getByLabel('联系方式：').fill('13912345678');
    await page.getByLabel('详细地址：').fill('北京西路 8 号');
    await page.getByRole('button', { name: '请选择地区' }).click();
    await page.getByText('确定', { exact: true }).click();
    await button(app, '保存').click();
    await page.getByText(/北京西路 8 号/).waitFor();
    await showsTotal(app, '197.10');

    await goBack(app);
    await buyNow(app, 2401);
    await page.getByText('商品总额').waitFor();
    // Only what is in view counts, as text of a page left behind may still be in the document.
    // Goods redeemed in a store show no delivery fee.
    assert.equal(await page.getByText('运费').filter({ visible: true }).count(), 0);
    await button(app, '提交订单').filter({ visible: true }).click();
    await arrived(app, 'pay');
    await open(app, 'order/detail', { id: (await holdings(app, 2401)).newest?.id });
    await button(app, '取消订单').waitFor();
    // The order is not paid yet, so there is no code to show. 取消订单 is waited for first because
    // count() would also give 0 on an unfinished page.
    assert.equal(await button(app, '查看核销码').count(), 0);
  }));

test('a coupon that has run out and a deleted address make room for what the member still has', () =>
  withApp(async app => {
    const { page } = app;
    acceptDialogs(app);
    await signIn(app);
    await buyNow(app, 201);
    await page.getByText('3 张可用').click();
    await page.getByText('全场满 199 减 15').click();
    await button(app, '确认').click();
    await showsTotal(app, '280.20');

    await page.getByText('世纪大道').click();
    await button(app, /删除/).first().click();
    await page.getByText('世纪大道').filter({ visible: true }).waitFor({ state: 'hidden' });
    await goBack(app);
    await page.getByText('衡山路').first().waitFor();
    // The deleted address was the chosen one, so the checkout has to price again with the
    // remaining address, whose id is 1.
    await becomes(async () => (await sent(app, 'buy/calculate')).at(-1)?.address_id, 1);

    // Moves time on by 200 days, 17,280,000 seconds, which is past the end of the coupons.
    await passTime(app, 200 * 24 * 3600);
    await button(app, '提交订单').click();
    await button(app, '重新计算').waitFor();
    await page.getByText('全场满 199 减 15').click();
    await page.getByText('暂无可用优惠券').waitFor();
    await button(app, '确认').click();
    await button(app, '提交订单').waitFor();
    // The one press of 提交订单 met an expired coupon and must have stopped before the order was sent.
    assert.equal((await sent(app, 'buy/create')).length, 0);
  }));

test('a checkout that is slow to open stays away from a member who has gone on', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    await open(app, 'goods/detail', { id: 2 });
    await button(app, /^积分兑换/).click();
    await control({ fault: { path: 'cart/info', delay: 800 } });
    // Request and response are both listened for before the click: the member leaves after the
    // first and before the second.
    const asked = page.waitForRequest(/cart.info/);
    const line = page.waitForResponse(/cart.info/);
    await button(app, '确定').click();
    await asked;
    await goBack(app);
    await line;
    // Gives a late answer time to open the checkout wrongly; without the pause the check could
    // pass too early.
    await page.waitForTimeout(300);
    await arrived(app, 'Home');
  }));

/** Opens the cashier with an order of a SKU. */
async function toCashier(app: App, sku: number) {
  // Needs a signed-in member. The total is waited for before submitting, so that the order is made
  // from a priced checkout.
  await buyNow(app, sku);
  await app.page.getByText('实付：').waitFor();
  await button(app, '提交订单').click();
  await arrived(app, 'pay');
}

test('a payment that nobody could ask about is neither failed nor made again', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    const before = await holdings(app, 701);
    await toCashier(app, 701);
    await control({ fault: { path: 'buy/pay', lost: true } });
    // Added to the fault above, not in place of it: the payment has no answer, and the look-up
    // that would settle it fails as well.
    await control({ fault: { path: 'order/list', drop: true } });
    await button(app, '去兑换').click();
    await page.getByText('还不确定是否成功').waitFor();
    await picture('pay-unsure');
    await control({ clearFaults: true, clearCalls: true });
    await button(app, '查看付款结果').click();
    await page.getByText('兑换成功').waitFor();
    // Calls were cleared before asking for the result, so an empty list means that asking did not
    // pay again. The single deduction of 197.10 comes from the first attempt.
    assert.deepEqual(await sent(app, 'buy/pay'), []);
    assert.equal((await holdings(app, 701)).balance, before.balance - 197.1);
  }));

test('what WeChat has confirmed is not paid again while the studio has not heard of it', () =>
  withApp(async app => {
    const { page, picture } = app;
    void answerWechat(app);
    await signIn(app);
    await toCashier(app, 101);
    // Set up before paying, so that WeChat's notice to the studio is held back until hear is
    // called.
    const hear = await delayWechat(app);
    await button(app, '去兑换').click();
    await page.getByText('兑换成功').waitFor();
    await open(app, 'order/list');
    await page.getByText('付款确认中').waitFor();
    await picture('order-confirming');
    // The card is two elements above the text, and the search for 去兑换 is kept to it so that other
    // orders do not count.
    const card = page.getByText('付款确认中').locator('../..');
    assert.equal(await card.getByRole('button', { name: '去兑换' }).count(), 0);
    await card.getByText(/^x ?1$/).click();
    await arrived(app, 'order/detail');
    await page.getByText('付款确认中').last().waitFor();
    await picture('order-confirming-detail');
    assert.equal(await button(app, '去兑换').filter({ visible: true }).count(), 0);
    // The studio gets the notice now; the list has to drop the waiting text when the member
    // returns to it.
    await hear();
    await goBack(app);
    await page.getByText('付款确认中').waitFor({ state: 'detached' });
  }));

test('a broken connection that makes two exchanges of one is told of, and the cashier says where an order is', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    const said = acceptDialogs(app);
    await signIn(app);
    await open(app, 'pointsExchange/detail', { id: 5 });
    await button(app, /兑换/).last().click();
    await button(app, '确定').click();
    await arrived(app, 'pointsExchange/orderFill');
    // The first exchange is made without an answer and the request goes out again, which makes the
    // second.
    await control({ fault: { path: 'pointsExchange/create', lost: true, times: 1 } });
    await button(app, '提交订单').click();
    await arrived(app, 'order/list');
    assert.match(said.at(-1) ?? '', /有两个相同的订单/);
    await picture('order-twins');
    const created = (await sent(app, 'pointsExchange/create')).length;
    assert.equal(created, 2);
    await goBack(app);
    await goBack(app);
    await page.getByText('订单在“我的订单”中').waitFor();
  }));

test('what is bought at once leaves the cart as it was, and an order takes only what it bought', () =>
  withApp(async app => {
    const { page } = app;
    await signIn(app);
    // Reads the cart from the server, not from the page, since the page could hide a line that was
    // left changed.
    const inCart = async () => (await ask<{ goods_num: number }>(app, 'cart/info?goods_sku_id=1601')).result;
    const buyOne = async () => {
      await button(app, /^积分兑换/).click();
      await button(app, '确定').click();
      await arrived(app, 'cart/orderFill');
      await page.getByText('x1').waitFor();
      await page.getByText('实付：').waitFor();
    };
    assert.equal((await inCart()).goods_num, 2);
    await open(app, 'goods/detail', { id: 16 });
    await buyOne();
    // Leaving the checkout restores the cart line with an edit. Reading before its response could
    // still find the lower number.
    const back = page.waitForResponse(/cart.edit/);
    await goBack(app);
    await back;
    assert.equal((await inCart()).goods_num, 2);

    await buyOne();
    // During the checkout the line holds just the piece being bought, 1 where there were 2, so
    // something has to put the other back.
    assert.equal((await inCart()).goods_num, 1);
    const start = page.waitForResponse(/cart.edit/);
    // Loading the app afresh cuts the checkout off without a step back, so the restoring edit has
    // to come at the next start.
    await page.goto(app.url);
    await start;
    assert.equal((await inCart()).goods_num, 2);

    await open(app, 'goods/detail', { id: 16 });
    await buyOne();
    // After an order the line is gone, so the rest returns by an add: 2 less the 1 bought leaves
    // 1.
    const rest = page.waitForResponse(/cart.add/);
    await button(app, '提交订单').click();
    await arrived(app, 'pay');
    await rest;
    assert.equal((await inCart()).goods_num, 1);
  }));

test('what could not be read of coupons and coins is offered again, and no other address is taken unsaid', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await control({ fault: { path: 'server/promo/', status: 500, times: 2 } });
    await control({ fault: { path: 'user/assetsInfo', status: 500, times: 1 } });
    await buyNow(app, 201);
    const again = page.getByText('加载失败，点按重试');
    // Two retry texts have to be there, one for the coupons and one for the coins, before either
    // is pressed.
    await again.nth(1).waitFor();
    await picture('checkout-promo-failed');
    await again.first().click();
    await page.getByText('3 张可用').waitFor();
    // First what the member has, then what these goods take.
    for (const path of [/user.assetsInfo/, /promo.exchangePoints/]) {
      // By now one retry text is left; with two, Playwright would refuse the click as ambiguous.
      // Waiting for the response keeps the second press from coming too early.
      await Promise.all([page.waitForResponse(path), again.click()]);
    }
    await page.getByRole('switch', { name: '积分抵扣' }).waitFor();

    await page.getByText('世纪大道').click();
    await page.getByText('衡山路').waitFor();
    // Deleted on the server while the list is open, so the page still offers an address that no
    // longer exists.
    await ask(app, 'address/del', { id: 1 });
    await page.getByText('衡山路').click();
    await page.getByText('所选的地址已删除').waitFor();
    await picture('checkout-address-gone');
    await button(app, '重新计算').click();
    await button(app, '提交订单').click();
    await arrived(app, 'pay');
  }));

test('a checkout keeps its choices for its member while they sign in again', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await buyNow(app, 201);
    await page.getByText('3 张可用').click();
    await page.getByText('全场满 199 减 15').click();
    await button(app, '确认').click();
    await page.getByText('世纪大道').click();
    await page.getByText('衡山路').click();
    await page.getByRole('button', { name: '发票' }).click();
    await page.getByText('普通发票').click();
    await button(app, '确定').click();
    await page.getByPlaceholder('选填').fill('请用纸盒装');
    await showsTotal(app, '280.20');

    // Submitting reads the price again first, and that reading reports the lost sign-in, so no
    // order has been sent when the login page comes up.
    await control({ fault: { path: 'buy/calculate', code: 10005, msg: '登录已失效', times: 1 } });
    await button(app, '提交订单').click();
    await arrived(app, 'login');
    await signIn(app);
    await arrived(app, 'cart/orderFill');
    // 295.20 less the coupon's 15, so this total shows that the coupon was kept along with the
    // address and the note.
    await showsTotal(app, '280.20');
    await picture('checkout-again');
    await page.getByText('衡山路').waitFor();
    assert.equal(await page.getByPlaceholder('选填').inputValue(), '请用纸盒装');
  }));
