/*
 * Plays lost answers for what a member buys, pays, sends back or claims: first orders and refunds,
 * then money, cards and lessons. Counts come either from the length of a list or from the entries
 * in one state, so paying, cancelling or receiving an order lowers its count by one. Some setups
 * pass through several screens and wait for each before the next tap, as buttons of the same name
 * can stand on more than one of them.
 */
import type { App } from './app.ts';
import { playLostAnswers, rows, type Write } from './lostAnswers.ts';
import { arrived, ask, button, NEWCOMER, open, passTime, told } from './member.ts';

/** The buttons of the screen on top. */
const last = (app: App, name: string | RegExp) => button(app, name).last();

interface Order {
  id: number;
  state: number;
}

const placed = async (app: App) => (await ask<{ list: Order[] }>(app, 'order/list?rows=100')).result.list;

const WITHDRAWN = 50;
const STATES = { unpaid: 10, shipped: 30 };
const ordersIn = (state: keyof typeof STATES) => async (app: App) =>
  (await placed(app)).filter(one => one.state === STATES[state]).length;

/** Opens the newest order of the sample member that stands so. */
async function openOrder(app: App, state: keyof typeof STATES) {
  // The first match is taken, so the order of the studio's list decides which one opens; without a
  // match the id is undefined.
  const orders = await placed(app);
  await open(app, 'order/detail', { id: orders.find(one => one.state === STATES[state])?.id });
}

/** Opens the checkout of a SKU as its goods do. */
async function openCheckout(app: App) {
  // The checkout wants the id of a cart line, not of the SKU. So the SKU goes into the cart first,
  // and its line is looked up before the screen opens.
  await ask(app, 'cart/add', { goods_sku_id: 701, quantity: 1 });
  const line = await ask<{ id: number }>(app, 'cart/info?goods_sku_id=701');
  await open(app, 'cart/orderFill', { cart_ids: [line.result.id], way: 'buy_now' });
  await app.page.getByText('实付：').waitFor();
}

async function openExchange(app: App) {
  await open(app, 'pointsExchange/detail', { id: 1 });
  await last(app, '立即兑换').click();
  await last(app, '确定').click();
  await app.page.getByText('290 塔币', { exact: true }).last().waitFor();
}

/**
 * Shared by the entries that place an order. An entry's own `send` has to follow the spread, or
 * this one would replace it.
 */
const placeOrder: Pick<Write, 'send' | 'held'> = {
  send: app => last(app, '提交订单').click(),
  held: rows('order/list'),
};

playLostAnswers('orders', [
  {
    does: 'an order is placed',
    path: 'buy/create',
    open: openCheckout,
    ...placeOrder,
    done: app => arrived(app, 'pay'),
  },
  {
    does: 'goods are exchanged for coins',
    path: 'pointsExchange/create',
    doubles: true,
    open: openExchange,
    ...placeOrder,
    done: app => told(app, '兑换成功'),
  },
  {
    does: 'goods are exchanged while the orders from before are slow to come',
    path: 'pointsExchange/create',
    doubles: true,
    open: openExchange,
    ...placeOrder,
    // The delay is set here rather than in `open`, because play reads order/list for its starting
    // count in between and would use up the one delayed answer.
    async send(app) {
      await app.control({ fault: { path: 'order/list', delay: 3000, times: 1 } });
      await placeOrder.send(app);
    },
    done: app => told(app, '兑换成功'),
  },
  {
    does: 'a gift is claimed',
    path: 'gift/create',
    async open(app) {
      await open(app, 'user/gift/list');
      await button(app, '去领取').first().click();
      await arrived(app, 'user/gift/orderFill');
    },
    ...placeOrder,
    done: app => told(app, '兑换成功'),
  },
  {
    does: 'an order is paid from the balance',
    path: 'buy/pay',
    async open(app) {
      await openOrder(app, 'unpaid');
      await last(app, '去兑换').click();
      await arrived(app, 'pay');
      await app.page.getByText(/学分兑换/).click();
    },
    send: app => last(app, '去兑换').click(),
    // Once the payment is unsure, the second try taps 查看付款结果 to ask for the result, instead of
    // tapping 去兑换 again.
    sendAgain: app => last(app, '查看付款结果').click(),
    held: ordersIn('unpaid'),
    done: app => arrived(app, 'pay/success'),
  },
  {
    does: 'an order is cancelled',
    path: 'order/cancel',
    open: app => openOrder(app, 'unpaid'),
    send: app => last(app, '取消订单').click(),
    held: ordersIn('unpaid'),
    done: app => told(app, '订单已取消'),
  },
  {
    does: 'goods are received',
    path: 'order/confirmReceipt',
    open: app => openOrder(app, 'shipped'),
    send: app => last(app, '确认收货').click(),
    held: ordersIn('shipped'),
    done: app => app.page.getByText('完成', { exact: true }).waitFor(),
  },
  {
    does: 'money is asked back',
    path: 'orderrefund/apply',
    async open(app) {
      await open(app, 'order/detail', { id: 6 });
      await button(app, '申请退款').first().click();
      await arrived(app, 'refund/serviceApply');
      // The button's name joins the label and what is chosen, so this finds it while no reason is
      // set. 确定 then takes the reason that the picker proposes.
      await button(app, '退款原因： 请选择退款原因').click();
      await app.page.getByText('确定', { exact: true }).last().click();
    },
    send: app => last(app, '提交申请').click(),
    held: rows('orderRefund/list'),
    // The form was the current screen when it was sent, so being on order/detail means that it has
    // closed.
    done: app => arrived(app, 'order/detail'),
  },
  {
    does: 'a claim is withdrawn',
    path: 'orderrefund/revoke',
    async open(app) {
      await open(app, 'order/detail', { id: 5 });
      await button(app, '退款中').first().click();
      await arrived(app, 'refund/detail');
    },
    send: app => last(app, '撤销申请').click(),
    // A withdrawn claim can stay in the list, so the claims in that state are counted and not the
    // list's length.
    async held(app) {
      const { list } = (await ask<{ list: { handle_state: number }[] }>(app, 'orderRefund/list')).result;
      return list.filter(claim => claim.handle_state === WITHDRAWN).length;
    },
    done: app => last(app, '撤销申请').waitFor({ state: 'detached' }),
  },
  {
    does: 'goods are sent back',
    path: 'orderrefund/setTrackingNo',
    async open(app) {
      // Time moves before the claim opens, so the screen loads what the studio holds 301 seconds
      // later.
      await passTime(app, 301);
      await open(app, 'refund/detail', { id: 1 });
      await button(app, '我已寄出，点击填写物流单号').click();
      for (const field of ['物流公司：', '物流单号：', '联系电话：'])
        await app.page.getByLabel(field).fill('95338');
    },
    send: app => last(app, '提交').click(),
    async held(app) {
      const { list } = (await ask<{ list: { tracking_time: number }[] }>(app, 'orderRefund/list')).result;
      return list.filter(claim => claim.tracking_time > 0).length;
    },
    done: app => told(app, '等待商家确认收货中'),
  },
]);

playLostAnswers('wallet and cards', [
  {
    does: 'money is charged',
    path: 'wechat/pay',
    offline: false,
    async open(app) {
      await open(app, 'balance/recharge');
      await app.page.getByPlaceholder('申请学分').fill('50');
    },
    send: app => last(app, '确认充值').click(),
    held: rows('assetsRecharge/list'),
    done: app => told(app, '充值成功'),
  },
  {
    does: 'a membership card is paid',
    path: 'buy/alipaySync',
    unsure: /支付结果还在确认/,
    member: NEWCOMER,
    open: app => open(app, 'card/detail', { id: 1 }),
    send: app => last(app, '去开通').click(),
    held: rows('memberCard/myCards'),
    done: app => last(app, '立即续费').waitFor(),
  },
  {
    does: 'a lesson is bought with coins',
    path: 'virtualOrder/create',
    async open(app) {
      await app.control({ endCards: true });
      await open(app, 'lesson/info', { id: 3 });
      await last(app, '购买').click();
    },
    // 购买 was tapped in `open`, so a try consists of the six digits alone, each awaited to keep
    // their order.
    async send(app) {
      for (const digit of '135790') await button(app, digit).click();
    },
    held: rows('virtualOrder/list'),
    done: app => told(app, '购买成功'),
  },
  {
    does: 'a lesson is paid by Alipay',
    path: 'buy/alipaySync',
    unsure: /支付结果还在确认/,
    async open(app) {
      await app.control({ endCards: true });
      await open(app, 'lesson/info', { id: 3 });
    },
    send: app => last(app, '购买').click(),
    held: rows('virtualOrder/list'),
    done: app => told(app, '购买成功'),
  },
]);
